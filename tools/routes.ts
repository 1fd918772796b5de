import { globSync, readFileSync } from 'node:fs';

const ENTRY = /^ {2}'?([\w &]+)'?: \{[^}]*?componentPath: '([^']+)',\s*load: \(\) => import\('([^']+)'\)/gms;

/** What the tables in `src/routes` write of each page. */
export const routes = globSync('src/routes/*Screens.ts').flatMap((table) =>
  [...readFileSync(table, 'utf8').matchAll(ENTRY)].map(([, name = '', componentPath = '', loaded = '']) => ({
    name,
    componentPath,
    loaded,
  })),
);
