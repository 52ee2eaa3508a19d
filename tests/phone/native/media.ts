import { readFileSync } from "node:fs";
import sharp from "sharp";
import type { Box } from "../layout/Layout.ts";
import type { Platform, Size } from "./device.ts";
import type { Line } from "./line.ts";
import type { ViewNode, ViewTree } from "./tree.ts";

interface Source {
  uri?: string;
  html?: string;
  /** Of a picture of the app, in pixels. */
  width?: number;
  height?: number;
}

/** The picture or the page that a view shows. */
export const sourceOf = ({ props }: ViewNode): Source =>
  [props.newSource ?? props.source].flat()[0] ?? {};

/** Loads the pictures and pages in views as a phone does, and tells the app so. */
export class Media {
  /** Shows HTML in a web view of this width. Gives what it says to the app: here only its height, by its text alone. */
  showPage = async (html: string, width: number): Promise<string[]> => {
    const text = html.replace(/^.*<body>/s, "").replace(/<[^>]*>/g, "");
    const height = 24 * Math.ceil((text.length * 16) / Math.max(width, 16));
    const [, key] = /key: "(\w+)"/.exec(html) ?? [];
    return [JSON.stringify({ type: "setHeight", height, key })];
  };
  private readonly platform: Platform;
  private readonly views: ViewTree;
  private readonly line: Line;
  private readonly sizes = new Map<string, Promise<Size>>();
  private readonly shown = new WeakMap<Box, string>();
  private readonly work = new Set<Promise<unknown>>();

  constructor(platform: Platform, views: ViewTree, line: Line) {
    this.platform = platform;
    this.views = views;
    this.line = line;
    views.onChange = (box) => this.show(box);
  }

  /** Resolves once all that has arrived is shown, and says whether there was anything. */
  async settled(): Promise<boolean> {
    const isBusy = this.work.size > 0;
    while (this.work.size) await Promise.allSettled(this.work);
    return isBusy;
  }

  /** The size of a picture in pixels. */
  sizeOf(url: string): Promise<Size> {
    let size = this.sizes.get(url);
    if (!size) {
      size = this.line.travel().then(() => this.do(this.load(url).then(readSize)));
      this.sizes.set(url, size);
    }
    return size;
  }

  /** A picture's bytes: out of the app, from the school, or out of the address itself. */
  async load(url: string): Promise<Buffer> {
    const { protocol, pathname, search } = new URL(url);
    const path = decodeURIComponent(pathname);
    if (protocol === "file:") return readFileSync(path.replace("/app", `dist/${this.platform}`));
    if (path.startsWith("/demo/media/")) {
      // A cloud storage makes stills of its films.
      const file = search.includes("video/snapshot") ? path.replace(".mp4", ".jpg") : path;
      return readFileSync(file.replace("/demo", "demo-school"));
    }
    const reply = await (protocol === "data:" ? fetch(url) : this.line.school.fetch(url));
    return Buffer.from(await reply.arrayBuffer());
  }

  private do<T>(work: Promise<T>): Promise<T> {
    this.work.add(work);
    const end = () => void this.work.delete(work);
    work.then(end, end);
    return work;
  }

  private show(box: Box): void {
    const isPicture = /Image/.test(box.view.name);
    if (!isPicture && box.view.name !== "RNCWebView") return;
    const { uri, html } = sourceOf(box.view);
    const key = String(uri ?? html);
    if (this.shown.get(box) === key || !box.width) return;
    this.shown.set(box, key);
    if (!isPicture) void this.showInWeb(box.view, box.width, uri, html);
    else if (uri && LISTENERS.some((name) => box.view.props[name]))
      void this.showPicture(box.view, uri);
  }

  private async showPicture(view: ViewNode, uri: string): Promise<void> {
    const size = await this.sizeOf(uri).catch(() => undefined);
    if (size) this.views.send(view, "topLoad", { source: { ...size, uri } });
    else this.views.send(view, "topError", { error: "404" });
    this.views.send(view, "topLoadEnd", {});
  }

  private async showInWeb(view: ViewNode, width: number, uri = "about:blank", html = "") {
    const event = { url: uri, title: "", canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    const begin = { ...event, loading: true, navigationType: "other" };
    this.views.send(view, "topLoadingStart", begin);
    if (!html) await this.line.travel();
    const messages = html ? await this.do(this.showPage(html, width)) : [];
    for (const data of messages) this.views.send(view, "topMessage", { ...event, data });
    this.views.send(view, "topLoadingFinish", { ...event, loading: false });
  }
}

/** The props by which the app asks to be told when a picture has loaded. */
const LISTENERS = ["shouldNotifyLoadEvents", "onLoad", "onLoadEnd", "onError"];

async function readSize(picture: Buffer): Promise<Size> {
  const { width, height } = await sharp(picture).metadata();
  return { width, height };
}
