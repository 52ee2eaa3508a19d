/** A picture, video or sound of the school; answers turn the path into a whole address. */
export const media = (file: string) => `/demo/media/${file}`;

/** The path of a picture for which the app has to know the school's address. */
export const withoutSchool = (address: string) => address.replace(/^\//, "");

/** The film of all lessons of a subject. */
export const filmOn = (subject = 11) => media(`lesson-${subject}.mp4`);

/** Rich text as the school's editors write it: headings begin with "# ", pictures and films with "! ". */
export function richText(source: string): string {
  return source
    .trim()
    .split(/\n\s*/)
    .map((line) => {
      if (line.startsWith("# ")) return `<h3>${line.slice(2)}</h3>`;
      if (line.endsWith(".mp4")) {
        return `<p><video src="${media(line.slice(2))}" poster="${media(line.slice(2).replace(".mp4", ".jpg"))}" controls style="width:100%"></video></p>`;
      }
      if (line.startsWith("! ")) {
        return `<p><img class="image rich-text-img-preview" src="${media(line.slice(2))}" alt="" style="width:100%"></p>`;
      }
      return `<p>${line}</p>`;
    })
    .join("");
}
