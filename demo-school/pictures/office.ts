/*
 * Builds Word, Excel and PowerPoint files in memory from plain lines or rows of text. docx, xlsx
 * and pptx each turn their input into XML strings, key them by archive path in one object and pass
 * it to zip, which lays out the bytes and returns them. The parts find one another through
 * relationship lists whose rId numbers come from argument order, so the numbers written in the XML
 * must follow that same order. Nothing is kept between calls.
 */
import { crc32 } from "node:zlib";

/** The plainest files that Word, Excel and PowerPoint open. Headings begin with "# ". */

const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
/**
 * These are namespace names that readers compare as text, so one changed character makes a part
 * unrecognisable.
 */
const SCHEMAS = "http://schemas.openxmlformats.org";
const RELATIONS = `${SCHEMAS}/officeDocument/2006/relationships`;
/**
 * contentTypes puts each kind between this prefix and "+xml", so "theme" gives a type that ends in
 * "officedocument.theme+xml".
 */
const TYPE = "application/vnd.openxmlformats-officedocument";

/**
 * The ampersand must go first, or the ampersands added by the other two replacements would be
 * escaped again. Quotes stay as they are, so the result suits text between tags, not attribute
 * values.
 */
const escaped = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;");

/**
 * The kind ends the relationship's type. The path is relative to the folder of the part that owns
 * the list, hence the "../" in some of them.
 */
type Target = [kind: string, path: string];

/**
 * Ids count from rId1 in argument order, and other parts refer to them by number, so a target put
 * in front shifts all those after it.
 */
const relations = (...targets: Target[]) =>
  `${HEAD}<Relationships xmlns="${SCHEMAS}/package/2006/relationships">${targets
    .map(
      ([kind, path], index) =>
        `<Relationship Id="rId${index + 1}" Type="${RELATIONS}/${kind}" Target="${path}"/>`,
    )
    .join("")}</Relationships>`;

/** The parts of a file, each under its path with its kind. */
const contentTypes = (parts: Record<string, string>) =>
  `${HEAD}<Types xmlns="${SCHEMAS}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Default Extension="xml" ContentType="application/xml"/>${Object.entries(
    parts,
  )
    .map(([path, type]) => `<Override PartName="/${path}" ContentType="${TYPE}.${type}+xml"/>`)
    .join("")}</Types>`;

export function docx(lines: string[]): Uint8Array {
  const paragraph = (line: string) => {
    // The space counts: "# Plan" is a heading shown as "Plan", while "#Plan" stays body text.
    const isHeading = line.startsWith("# ");
    // Word measures type in half points, so 32 is 16 points and 22 is 11.
    const look = isHeading
      ? '<w:b/><w:color w:val="C96F00"/><w:sz w:val="32"/>'
      : '<w:sz w:val="22"/>';
    const text = escaped(isHeading ? line.slice(2) : line);
    // Spacing is in twentieths of a point, so 240 puts 12 points above a heading. Without
    // "preserve", Word would drop spaces at the ends of a line.
    return `<w:p><w:pPr><w:spacing w:before="${isHeading ? 240 : 0}" w:after="120"/></w:pPr><w:r><w:rPr>${look}</w:rPr><w:t xml:space="preserve">${text}</w:t></w:r></w:p>`;
  };
  // The section properties must come last in the body. They set an A4 page in twentieths of a
  // point, with margins of 1440, which is one inch.
  return zip({
    "[Content_Types].xml": contentTypes({
      "word/document.xml": "wordprocessingml.document.main",
    }),
    "_rels/.rels": relations(["officeDocument", "word/document.xml"]),
    "word/document.xml": `${HEAD}<w:document xmlns:w="${SCHEMAS}/wordprocessingml/2006/main"><w:body>${lines.map(paragraph).join("")}<w:sectPr><w:pgSz w:w="11906" w:h="16838"/><w:pgMar w:top="1440" w:right="1440" w:bottom="1440" w:left="1440" w:header="720" w:footer="720" w:gutter="0"/></w:sectPr></w:body></w:document>`,
  });
}

export function xlsx(rows: string[][]): Uint8Array {
  const main = `${SCHEMAS}/spreadsheetml/2006/main`;
  const cell = (value: string, column: number, row: number) => {
    // Both indexes start at 0: column 2 in row 4 gives "C5". A single letter covers columns 0 to
    // 25.
    const place = `${String.fromCharCode(65 + column)}${row + 1}`;
    // Number("") is 0, so without the first test an empty cell would be written as a number with
    // no value. "12.5" is stored as a number, "abc" as text.
    if (value !== "" && Number.isFinite(Number(value)))
      return `<c r="${place}"><v>${value}</v></c>`;
    // Inline strings keep the text in the sheet itself, so the archive needs no shared string
    // table.
    return `<c r="${place}" t="inlineStr"><is><t>${escaped(value)}</t></is></c>`;
  };
  const sheetRows = rows.map(
    (cells, row) =>
      `<row r="${row + 1}">${cells.map((value, column) => cell(value, column, row)).join("")}</row>`,
  );
  // The workbook's rId1 is the sole entry of its relationship list. The column width covers as
  // many columns as the first row has, or one when there are no rows.
  return zip({
    "[Content_Types].xml": contentTypes({
      "xl/workbook.xml": "spreadsheetml.sheet.main",
      "xl/worksheets/sheet1.xml": "spreadsheetml.worksheet",
    }),
    "_rels/.rels": relations(["officeDocument", "xl/workbook.xml"]),
    "xl/_rels/workbook.xml.rels": relations(["worksheet", "worksheets/sheet1.xml"]),
    "xl/workbook.xml": `${HEAD}<workbook xmlns="${main}" xmlns:r="${RELATIONS}"><sheets><sheet name="Sheet1" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    "xl/worksheets/sheet1.xml": `${HEAD}<worksheet xmlns="${main}"><cols><col min="1" max="${rows[0]?.length ?? 1}" width="24" customWidth="1"/></cols><sheetData>${sheetRows.join("")}</sheetData></worksheet>`,
  });
}

/** Every heading begins a slide. */
export function pptx(lines: string[]): Uint8Array {
  // Filled in reading order; the index in this array later gives each slide its file name, its id
  // and its relationship number.
  const slides: { title: string; lines: string[] }[] = [];
  for (const line of lines) {
    // Lines before the first heading have no slide to join, so the optional call below drops them.
    if (line.startsWith("# ")) slides.push({ title: line.slice(2), lines: [] });
    else slides.at(-1)?.lines.push(line);
  }
  const names = `xmlns:a="${SCHEMAS}/drawingml/2006/main" xmlns:r="${RELATIONS}" xmlns:p="${SCHEMAS}/presentationml/2006/main"`;
  // The root group of every shape tree takes id 1, which is why the boxes on a slide start at 2.
  const frame =
    '<p:nvGrpSpPr><p:cNvPr id="1" name=""/><p:cNvGrpSpPr/><p:nvPr/></p:nvGrpSpPr><p:grpSpPr/>';
  // Sizes are in hundredths of a point: 4000 is 40 points, 2400 is 24.
  const paragraph = (text: string, size: number, look = "") =>
    `<a:p><a:r><a:rPr lang="zh-CN" sz="${size}"${look}/><a:t>${escaped(text)}</a:t></a:r></a:p>`;
  // Lengths are in EMU, 914400 to the inch. The left offset of 914400 and the width of 10363200
  // leave another 914400 on the right of a slide 12192000 wide.
  const box = (id: number, top: number, height: number, paragraphs: string) =>
    `<p:sp><p:nvSpPr><p:cNvPr id="${id}" name="Text ${id}"/><p:cNvSpPr txBox="1"/><p:nvPr/></p:nvSpPr><p:spPr><a:xfrm><a:off x="914400" y="${top}"/><a:ext cx="10363200" cy="${height}"/></a:xfrm><a:prstGeom prst="rect"><a:avLst/></a:prstGeom></p:spPr><p:txBody><a:bodyPr wrap="square"/><a:lstStyle/>${paragraphs}</p:txBody></p:sp>`;
  // A text body needs at least one paragraph, so a slide with only a title gets no second box. The
  // title box ends at 1828800, above the second one's top at 2057400.
  const slide = ({ title, lines: texts }: (typeof slides)[number]) =>
    `${HEAD}<p:sld ${names}><p:cSld><p:spTree>${frame}${box(2, 685800, 1143000, paragraph(title, 4000, ' b="1"'))}${
      texts.length
        ? box(3, 2057400, 3657600, texts.map((text) => paragraph(text, 2400)).join(""))
        : ""
    }</p:spTree></p:cSld><p:clrMapOvr><a:masterClrMapping/></p:clrMapOvr></p:sld>`;

  // The path is relative to "ppt/", as the presentation's relationships need it; archive keys and
  // content types add that prefix.
  const slidePath = (index: number) => `slides/slide${index + 1}.xml`;
  const parts = Object.fromEntries(
    slides.map((_, index) => [`ppt/${slidePath(index)}`, "presentationml.slide"]),
  );
  // Each slide yields two pairs, its XML and its relationships to the layout. flatMap keeps them
  // in one flat list for Object.fromEntries.
  const slideFiles = slides.flatMap((each, index) => [
    [`ppt/${slidePath(index)}`, slide(each)],
    [
      `ppt/slides/_rels/slide${index + 1}.xml.rels`,
      relations(["slideLayout", "../slideLayouts/slideLayout1.xml"]),
    ],
  ]);
  // The master takes rId1, so slide 0 is rId2 and slide 1 is rId3, matching the "index + 2" below.
  // Slide ids start at 256, the lowest that the format allows.
  return zip({
    "[Content_Types].xml": contentTypes({
      "ppt/presentation.xml": "presentationml.presentation.main",
      "ppt/slideMasters/slideMaster1.xml": "presentationml.slideMaster",
      "ppt/slideLayouts/slideLayout1.xml": "presentationml.slideLayout",
      "ppt/theme/theme1.xml": "theme",
      ...parts,
    }),
    "_rels/.rels": relations(["officeDocument", "ppt/presentation.xml"]),
    "ppt/_rels/presentation.xml.rels": relations(
      ["slideMaster", "slideMasters/slideMaster1.xml"],
      ...slides.map((_, index): Target => ["slide", slidePath(index)]),
    ),
    "ppt/presentation.xml": `${HEAD}<p:presentation ${names}><p:sldMasterIdLst><p:sldMasterId id="2147483648" r:id="rId1"/></p:sldMasterIdLst><p:sldIdLst>${slides
      .map((_, index) => `<p:sldId id="${256 + index}" r:id="rId${index + 2}"/>`)
      .join(
        "",
      )}</p:sldIdLst><p:sldSz cx="12192000" cy="6858000"/><p:notesSz cx="6858000" cy="9144000"/></p:presentation>`,
    "ppt/slideMasters/_rels/slideMaster1.xml.rels": relations(
      ["slideLayout", "../slideLayouts/slideLayout1.xml"],
      ["theme", "../theme/theme1.xml"],
    ),
    "ppt/slideMasters/slideMaster1.xml": `${HEAD}<p:sldMaster ${names}><p:cSld><p:spTree>${frame}</p:spTree></p:cSld><p:clrMap bg1="lt1" tx1="dk1" bg2="lt2" tx2="dk2" accent1="accent1" accent2="accent2" accent3="accent3" accent4="accent4" accent5="accent5" accent6="accent6" hlink="hlink" folHlink="folHlink"/><p:sldLayoutIdLst><p:sldLayoutId id="2147483649" r:id="rId1"/></p:sldLayoutIdLst></p:sldMaster>`,
    "ppt/slideLayouts/_rels/slideLayout1.xml.rels": relations([
      "slideMaster",
      "../slideMasters/slideMaster1.xml",
    ]),
    "ppt/slideLayouts/slideLayout1.xml": `${HEAD}<p:sldLayout ${names} type="blank"><p:cSld name="Blank"><p:spTree>${frame}</p:spTree></p:cSld><p:clrMapOvr><a:masterClrMapping/></p:clrMapOvr></p:sldLayout>`,
    "ppt/theme/theme1.xml": theme(),
    ...Object.fromEntries(slideFiles),
  });
}

/**
 * The slide master needs a theme to resolve its colour map, so names such as "lt1" and "accent1"
 * there must exist here.
 */
function theme(): string {
  // The order matters: the colour scheme is a fixed sequence in the format, and Object.entries
  // keeps the order in which the keys are written.
  const colours = {
    ...{ dk1: "333333", lt1: "FFFFFF", dk2: "4B4039", lt2: "FFF3E6" },
    ...{ accent1: "F18D00", accent2: "FF7F24", accent3: "3DB86B", accent4: "3E97F0" },
    ...{ accent5: "8A6BE0", accent6: "C8963E", hlink: "3E97F0", folHlink: "8A6BE0" },
  };
  const palette = Object.entries(colours)
    .map(([name, value]) => `<a:${name}><a:srgbClr val="${value}"/></a:${name}>`)
    .join("");
  const font = '<a:latin typeface="Arial"/><a:ea typeface=""/><a:cs typeface=""/>';
  // "phClr" stands for the colour of whichever shape uses the style.
  const fill = '<a:solidFill><a:schemeClr val="phClr"/></a:solidFill>';
  const line = `<a:ln w="9525">${fill}</a:ln>`;
  const effect = "<a:effectStyle><a:effectLst/></a:effectStyle>";
  // Each style list must hold at least three entries, for subtle, moderate and intense, so one
  // entry is repeated.
  return `${HEAD}<a:theme xmlns:a="${SCHEMAS}/drawingml/2006/main" name="School"><a:themeElements><a:clrScheme name="School">${palette}</a:clrScheme><a:fontScheme name="School"><a:majorFont>${font}</a:majorFont><a:minorFont>${font}</a:minorFont></a:fontScheme><a:fmtScheme name="School"><a:fillStyleLst>${fill.repeat(3)}</a:fillStyleLst><a:lnStyleLst>${line.repeat(3)}</a:lnStyleLst><a:effectStyleLst>${effect.repeat(3)}</a:effectStyleLst><a:bgFillStyleLst>${fill.repeat(3)}</a:bgFillStyleLst></a:fmtScheme></a:themeElements></a:theme>`;
}

/** An archive whose files are stored as they are. */
function zip(files: Record<string, string>): Uint8Array {
  // File records go into bodies and their directory entries into index, in step; offset is the
  // byte where the next record starts.
  const bodies: Buffer[] = [];
  const index: Buffer[] = [];
  let offset = 0;
  for (const [path, text] of Object.entries(files)) {
    const [name, body] = [Buffer.from(path), Buffer.from(text)];
    // These 26 bytes are the same in a file's own header and in its directory entry, so they are
    // built once and used twice. Bytes left at zero include the method, which means stored.
    const about = Buffer.alloc(26);
    about.writeUInt16LE(20, 0);
    // This flag marks the names as UTF-8, the encoding Buffer.from uses.
    about.writeUInt16LE(0x800, 2);
    // 1 January 2026.
    about.writeUInt16LE(((2026 - 1980) << 9) | (1 << 5) | 1, 8);
    // The checksum and both sizes count encoded bytes, not characters. Stored data has equal
    // sizes.
    about.writeUInt32LE(crc32(body), 10);
    about.writeUInt32LE(body.length, 14);
    about.writeUInt32LE(body.length, 18);
    about.writeUInt16LE(name.length, 22);
    // The directory entry's remaining fields; only the last, where the file's record begins, is
    // not zero.
    const place = Buffer.alloc(14);
    place.writeUInt32LE(offset, 10);
    const file = Buffer.concat([Buffer.from("PK\x03\x04"), about, name, body]);
    bodies.push(file);
    index.push(Buffer.from("PK\x01\x02\x14\x00"), about, place.subarray(0, 14), name);
    offset += file.length;
  }
  const directory = Buffer.concat(index);
  // The closing record gives the entry count twice, for this disk and in total. After the loop,
  // offset is the length of all records and so the start of the directory.
  const end = Buffer.alloc(18);
  end.writeUInt16LE(bodies.length, 4);
  end.writeUInt16LE(bodies.length, 6);
  end.writeUInt32LE(directory.length, 8);
  end.writeUInt32LE(offset, 12);
  return Buffer.concat([...bodies, directory, Buffer.from("PK\x05\x06"), end]);
}
