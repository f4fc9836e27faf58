const CLICK = 5;

/** Lets a mouse drag a row of places like a finger does. Returns how to stop that. */
export function dragWithMouse(element: HTMLElement, itemWidth: number): () => void {
  let start: { x: number; left: number } | undefined;
  let hasMoved = false;

  const move = ({ clientX }: MouseEvent) => {
    if (!start) return;
    const way = clientX - start.x;
    if (!hasMoved && Math.abs(way) < CLICK) return;
    hasMoved = true;
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start.left - way;
  };
  const drop = ({ clientX }: MouseEvent) => {
    removeEventListener('mousemove', move);
    removeEventListener('mouseup', drop);
    if (!start || !hasMoved) return;
    // A fifth of the way is enough to turn to the next place.
    const from = Math.round(start.left / itemWidth);
    const way = (start.x - clientX) / itemWidth;
    const places = Math.abs(way) < 0.2 ? 0 : Math.sign(way) * Math.max(1, Math.round(Math.abs(way)));
    const left = (from + places) * itemWidth;
    if (Math.abs(left - element.scrollLeft) < 1) return snapAgain();
    element.addEventListener('scrollend', snapAgain, { once: true });
    element.scrollTo({ left, behavior: 'smooth' });
  };
  const snapAgain = () => {
    element.style.scrollSnapType = 'x mandatory';
  };
  const grab = (event: MouseEvent) => {
    if (event.button) return;
    start = { x: event.clientX, left: element.scrollLeft };
    hasMoved = false;
    addEventListener('mousemove', move);
    addEventListener('mouseup', drop);
  };
  // The end of a drag is no press on what lies under the mouse.
  const click = (event: MouseEvent) => {
    if (!hasMoved) return;
    event.stopPropagation();
    event.preventDefault();
    hasMoved = false;
  };
  const keep = (event: Event) => event.preventDefault();

  element.addEventListener('mousedown', grab);
  element.addEventListener('click', click, true);
  element.addEventListener('dragstart', keep);
  return () => {
    element.removeEventListener('mousedown', grab);
    element.removeEventListener('click', click, true);
    element.removeEventListener('dragstart', keep);
    removeEventListener('mousemove', move);
    removeEventListener('mouseup', drop);
  };
}
