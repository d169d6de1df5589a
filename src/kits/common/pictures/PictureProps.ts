/** What every vector picture takes: its size in points and its colours. */
export interface PictureProps {
  width?: number;
  height?: number;
  accentColor?: string;
  fillColor?: string;
}
