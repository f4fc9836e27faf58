import { useEffect } from 'react';
import type { StatusBarProps } from './statusBar';

export type { StatusBarProps };

/** Sets the page's theme colour, which phones use for the browser's own bar. */
export function StatusBarLook({ color }: StatusBarProps) {
  useEffect(() => {
    if (!color || color === 'transparent') return;
    const meta = document.createElement('meta');
    meta.name = 'theme-color';
    meta.content = color;
    document.head.prepend(meta);
    return () => meta.remove();
  }, [color]);
  return null;
}
