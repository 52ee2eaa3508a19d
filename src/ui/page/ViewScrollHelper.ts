import type { ViewInstance } from "react-native";

/** Where a view stands: below the top of its parent, and below the top of the screen. */
export interface ViewPosition {
  y: number;
  pageY: number;
}

export type MaybeView = ViewInstance | null | undefined;

export const ViewScrollHelper = {
  /** Settles once every view has answered: never for an empty list, nor while one of the views is missing. */
  getY: (views: MaybeView[]): Promise<ViewPosition[]> =>
    new Promise((resolve) => {
      const positions: ViewPosition[] = [];
      let open = views.length;
      for (const [index, view] of views.entries()) {
        view?.measure((_x, y, _width, _height, _pageX, pageY) => {
          positions[index] = { y, pageY };
          if (--open === 0) resolve(positions);
        });
      }
    }),
};
