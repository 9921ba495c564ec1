import { html } from 'hono/html';

import type { Brand } from '../../../data/brands.ts';
import { BRANDS } from '../../../data/brands.ts';

export type Markup = ReturnType<typeof html>;

/** A page of the brand's web site. */
export function page(brand: Brand, title: string, body: Markup): Markup {
  const { name, colour } = BRANDS[brand];
  return html`<!doctype html>
    <html lang="en" style="--brand: ${colour}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} | ${name}</title>
        <style>
          body {
            margin: 0 auto;
            max-width: 640px;
            padding: 16px;
            font:
              15px/1.5 system-ui,
              sans-serif;
            color: #222;
            background: #fff;
          }
          h1 {
            margin: 0 0 8px;
            font-size: 22px;
            line-height: 1.25;
            color: var(--brand);
          }
          h2 {
            margin: 20px 0 4px;
            font-size: 16px;
          }
          p {
            margin: 0 0 8px;
          }
          a {
            color: var(--brand);
          }
          table {
            width: 100%;
            border-collapse: collapse;
          }
          td {
            padding: 8px 0;
            border-bottom: 1px solid #e5e5e5;
          }
          td + td {
            padding-left: 12px;
            text-align: right;
          }
          button {
            margin: 0 4px 6px 0;
            padding: 8px;
            border: 1px solid var(--brand);
            border-radius: 8px;
            font-size: 12px;
            color: var(--brand);
            background: none;
          }
        </style>
      </head>
      <body>
        <h1>${title}</h1>
        ${body}
      </body>
    </html>`;
}
