import type { Context } from 'hono';
import { html } from 'hono/html';

/** The address of something that the phone's browser opens. It goes past the application, and so past its gateway. */
export const outsideAddress = (c: Context, address: string) =>
  `${new URL(c.req.url).origin}/sandbox/${address.replace('://', '/')}`;

/** A small page for the phone's browser. */
export const outsidePage = (c: Context, title: string, content: unknown) =>
  c.html(html`<!doctype html>
    <meta name="viewport" content="width=device-width">
    <title>${title}</title>
    <style>
      body { margin: 24px; font: 16px/1.5 sans-serif }
      button { margin: 16px 8px 0 0; padding: 12px 20px; font: inherit }
    </style>
    <h1>${title}</h1>
    ${content}`);
