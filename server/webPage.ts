/*
 * Wraps a title and ready-made content in a full right-to-left Persian page with its styles
 * inline. The `html` tag escapes plain strings but inserts its own results as they are, so `title`
 * may be plain text while `content` has to be built with `html`.
 */
import { html } from 'hono/html';

/**
 * Covers a promise too, since `html` may return one.
 */
type Html = ReturnType<typeof html>;

/** A page that the app opens in the phone's browser. */
export const webPage = (title: string, content: Html) => html`<!doctype html>
<html lang="fa" dir="rtl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { font: 17px/1.9 Vazirmatn, Tahoma, sans-serif; background: #eef2f5; color: #2b3640; margin: 0; padding: 24px; }
  main { max-width: 640px; margin: 4vh auto; background: #fff; border-radius: 16px; padding: 12px 28px 28px;
    box-shadow: 0 6px 24px #2b364018; }
  h1 { font-size: 24px; } h2 { font-size: 18px; margin: 24px 0 4px; } p { margin: 4px 0; }
  form { max-width: 320px; margin: auto; text-align: center; }
  strong { display: block; font-size: 28px; margin: 8px 0 24px; }
  button { font: inherit; width: 100%; border: 0; border-radius: 10px; padding: 10px; margin-top: 10px; cursor: pointer; }
  button[value=success] { background: #19b933; color: #fff; }
</style>
<main>${content}</main>
</html>`;
