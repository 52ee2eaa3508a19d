import type { HttpOptions } from "../../core/http/HttpClient";
import { makeStore } from "../../core/makeStore";
import { CommonApi, type UploadFile } from "../../school/common/CommonApi";

/** A picture that the server has. */
export interface UploadedPicture {
  /** The picture's address on the server. */
  path: string;
  /** The learner's name of the file. */
  name: string;
}

/** The pictures of one grid. */
export class UploaderStore {
  pictures: readonly UploadedPicture[] = [];
  private uploads = 0;

  constructor() {
    makeStore(this);
  }

  get isBusy(): boolean {
    return this.uploads > 0;
  }

  setPictures(pictures: readonly UploadedPicture[]): void {
    this.pictures = pictures;
  }

  async send(files: UploadFile[], options: HttpOptions): Promise<UploadedPicture[]> {
    this.countUploads(1);
    try {
      const uploaded = await CommonApi.uploadImages(files, options);
      return uploaded.map(({ path, originalName }) => ({ path, name: originalName }));
    } finally {
      this.countUploads(-1);
    }
  }

  private countUploads(change: number): void {
    this.uploads += change;
  }

  remove(index: number): void {
    this.pictures = this.pictures.filter((_, place) => place !== index);
  }
}
