/*
 * Ties the document routes to their screens and the parameters they open with. Modules load
 * through dynamic imports, when `load` is called.
 */
import type { SigningDocument } from '@/services/document';
import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type DocumentRoutes = {
  Documents: undefined;
  /**
   * Takes the whole document, not an id; the type also admits opening without one.
   */
  DocumentDetail: { document: SigningDocument } | undefined;
  DocumentWebView: { url: string; title: string } | undefined;
};

export const documentScreens = routeTable<DocumentRoutes>({
  Documents: { componentPath: 'src/screens/Documents', load: () => import('@/screens/Documents') },
  DocumentDetail: {
    componentPath: 'src/screens/DocumentDetail',
    load: () => import('@/screens/DocumentDetail'),
    options: { useSafeArea: false },
  },
  DocumentWebView: { componentPath: 'src/screens/DocumentWebView', load: () => import('@/screens/DocumentWebView') },
});
