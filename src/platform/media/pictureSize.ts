export type PictureSize = { width: number; height: number };
export type PictureArea = PictureSize & { x: number; y: number };

const LONGEST_SIDE = 1200;

/** The size in which a picture is sent. Larger ones are scaled down, with the same proportions. */
export function fittingSize({ width, height }: PictureSize): PictureSize {
  const scale = Math.min(1, LONGEST_SIDE / width, LONGEST_SIDE / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
