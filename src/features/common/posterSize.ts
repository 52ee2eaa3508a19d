export interface Size {
  width: number;
  height: number;
}

/** As large as its place allows, and never larger than it was drawn. */
export function posterSize(place: Size, picture: Size): Size {
  const scale = Math.min(place.width / picture.width, place.height / picture.height, 1);
  return { width: picture.width * scale, height: picture.height * scale };
}
