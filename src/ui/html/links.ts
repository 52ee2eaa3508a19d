/** Also the places of a picture's map. */
export const LINKS = "a[href], area[href]";

/** The places of a map are told for the whole size of its picture, which may be narrowed to fit the page. */
export function fitMaps(text: ParentNode): void {
  for (const { name, areas } of text.querySelectorAll("map")) {
    const pictures = [...text.querySelectorAll("img")];
    const picture = pictures.find(({ useMap }) => useMap === `#${name}`);
    if (!picture) continue;
    const scale = picture.width / (Number(picture.getAttribute("width")) || picture.naturalWidth);
    for (const area of areas as HTMLCollectionOf<HTMLAreaElement>) {
      area.dataset.coords ??= area.coords;
      const fit = (length: string) => String(Number(length) * scale);
      area.coords = area.dataset.coords.replace(/[\d.]+/g, fit);
    }
  }
}
