/** Four tones for each subject, so that everything about it looks related. */
export interface Palette {
  /** Ground of a cover. */
  ground: string;
  /** A lighter tone of the ground, for large shapes. */
  light: string;
  /** Dark lines and text. */
  ink: string;
  /** The spot colour. */
  accent: string;
}

const palette = (ground: string, light: string, ink: string, accent: string): Palette => ({
  ground,
  light,
  ink,
  accent,
});

export const palettes = {
  finance: palette("#f6b23c", "#ffd27a", "#4a2a0a", "#e4572e"),
  teaching: palette("#3e9c7f", "#6cc0a4", "#0f3a2f", "#ffd166"),
  civil: palette("#3f66c9", "#7193e6", "#12224f", "#ffb443"),
  exam: palette("#8b5fc0", "#b08be0", "#2c1650", "#ffcf5c"),
  building: palette("#e2703a", "#f59a6b", "#45200f", "#ffe08a"),
  skill: palette("#22819c", "#56adc5", "#0b303c", "#ffc44d"),
  design: palette("#e5677f", "#f59aaa", "#4d1323", "#ffe07d"),
  health: palette("#5ba25a", "#8ac888", "#17391a", "#ff8f6b"),
};
