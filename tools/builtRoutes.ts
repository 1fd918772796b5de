import { globSync, readFileSync } from 'node:fs';

const ENTRY = /^ {2}'?([\w &]+)'?: \{[^}]*?componentPath: '([^']+)',\s*load: \(\) => import\('([^']+)'\)/gms;

/** The routes whose screens are built, as the tables in `src/routes` write them. */
export const builtRoutes = globSync('src/routes/*Screens.ts').flatMap((table) =>
  [...readFileSync(table, 'utf8').matchAll(ENTRY)].map(([, name = '', componentPath = '', loaded = '']) => ({
    name,
    componentPath,
    loaded,
  })),
);
