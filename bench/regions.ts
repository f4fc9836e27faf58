/**
 * Lays made-up regions out in a grid, with a 60-cornered circle around each centre.
 */
const CORNERS = 60;

/** Round neighbourhoods in rows, all over the place where the region map opens. */
export const madeUpRegions = (columns: number, rows: number) =>
  Array.from({ length: columns * rows }, (_, place) => {
    // The columns share a width of 0.027 degrees: 9 columns give steps of 0.003 and radii of
    // 0.0015, so neighbours in a row just touch.
    const step = 0.027 / columns;
    const [x, y] = [51.418 + (place % columns) * step, 35.773 + (Math.floor(place / columns) * 0.04) / rows];
    const outline = Array.from({ length: CORNERS }, (_, corner) => {
      const angle = (2 * Math.PI * corner) / CORNERS;
      return [x + (step / 2) * Math.cos(angle), y + (step / 2) * Math.sin(angle)];
    });
    return {
      id: place + 1,
      name: `محله ${place + 1}`,
      center_point: { type: 'Point', coordinates: [x, y] },
      bounds_polygon: { type: 'MultiPolygon', coordinates: [[outline]] },
    };
  });
