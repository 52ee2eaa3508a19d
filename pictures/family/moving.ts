/** Pictures that move. */
import { canvas, type Picture } from "./canvas.ts";
import { dark, orange, peach, white } from "./colours.ts";
import { glyph, warm } from "./icons.ts";
import { word } from "./labels.ts";

/**
 * `part` starts at 0 and stops one step short of 1, since 1 would repeat the first frame and make
 * the loop stutter.
 */
const film = (count: number, delay: number, frame: (part: number) => string): Picture => ({
  frames: Array.from({ length: count }, (_, step) => frame(step / count)),
  delay,
});

/** A play button with rings running out from it, on white. */
export const pulse = (size: number): Picture =>
  film(12, 100, (part) => {
    const circle = (radius: number, colour: string, opacity = 1) =>
      `<circle cx="${size / 2}" cy="${size / 2}" r="${size * radius}" fill="${colour}" fill-opacity="${opacity}"/>`;
    // Grows from the button's edge at 0.26 to the canvas edge at 0.5 while fading from 0.7 to 0.
    // Two of these run half a cycle apart, painted before the button so that they emerge from
    // behind it.
    const ring = (way: number) => circle(0.26 + 0.24 * way, peach, 0.7 * (1 - way));
    return canvas(
      size,
      `<path d="M0 0H${size}V${size}H0Z" fill="#fff"/>`,
      ring(part),
      ring((part + 0.5) % 1),
      circle(0.26, orange),
      glyph("PlayOne", size, size * 0.34, [white, white, white, white]),
    );
  });

/** Three bars that rise and fall: a lesson that is live. */
export const bars = (size: number, colour: string): Picture =>
  film(10, 90, (part) => {
    const width = Math.round(size / 5);
    const bar = (index: number) => {
      // Swings between 0.2 and 0.9 of the size, each bar a third of a cycle from the next. At size
      // 14 the first frame has heights 8, 12 and 3.
      const height = Math.round(size * (0.55 + 0.35 * Math.sin(2 * Math.PI * (part + index / 3))));
      return `<path d="M${width * (2 * index) + 0} ${size - height}h${width}V${size}h-${width}Z" fill="${colour}"/>`;
    };
    return canvas(size, bar(0), bar(1), bar(2));
  });

/** A hand that taps. */
export const tapping = (size: number): Picture =>
  film(10, 110, (part) => {
    // The negative half of the sine is cut off, so the hand rests for the second half of the loop.
    const press = Math.max(0, Math.sin(2 * Math.PI * part));
    return canvas(
      size,
      `<svg viewBox="0 0 100 100">
        <path d="M0 0H100V100H0Z" fill="#fff"/>
        <circle cx="44" cy="30" r="${12 + 16 * press}" fill="${peach}" fill-opacity="${0.8 * press}"/>
        <svg x="${22 + 2 * press}" y="${26 - 4 * press}" width="60" height="60">${glyph("HandUp", 60, 56, warm, 2.4)}</svg>
      </svg>`,
    );
  });

/** A page that waits for an answer, with room for buttons in its lower half. */
export const waiting = (size: readonly [number, number]): Picture =>
  film(12, 100, (part) => {
    const [w, h] = size;
    const dots = Array.from({ length: 12 }, (_, index) => {
      const angle = (index / 12) * 2 * Math.PI;
      // `%` keeps the sign in JavaScript, hence the added 1: index 0 at part 0.25 gives -0.25,
      // then 0.75. Each frame shifts the colours one dot clockwise, four dots to a colour.
      const fade = (((index / 12 - part) % 1) + 1) % 1;
      return `<circle cx="${w / 2 + 30 * Math.cos(angle)}" cy="${h * 0.36 + 30 * Math.sin(angle)}" r="4.5" fill="${fade > 0.66 ? orange : fade > 0.33 ? "#F9B96B" : peach}"/>`;
    });
    // At a height of 812 the text ends near 381, above the middle at 406.
    return canvas(
      size,
      `<path d="M0 0H${w}V${h}H0Z" fill="#fff"/>`,
      ...dots,
      `<svg y="${h * 0.44}" height="24">${word("正在确认支付结果", [w, 24], 16, dark)}</svg>`,
    );
  });
