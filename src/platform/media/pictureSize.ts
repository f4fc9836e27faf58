export type PictureSize = { width: number; height: number };
export type PictureArea = PictureSize & { x: number; y: number };

export type PictureOptions = {
  /** Whether several pictures may be chosen, and how many at most. */
  multiple?: boolean;
  limit?: number;
  /** Larger pictures are made smaller, keeping their shape. */
  maxWidth?: number;
  maxHeight?: number;
  /** From 0 to 1. */
  quality?: number;
};

export function fittingSize(
  { width, height }: PictureSize,
  { maxWidth = 1200, maxHeight = 1200 }: PictureOptions,
): PictureSize {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
