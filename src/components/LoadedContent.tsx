import type { PropsWithChildren } from 'react';
import { ErrorData } from './kit/ErrorData';
import { LoadingIndicator } from './LoadingIndicator';

type Props = PropsWithChildren<{ isLoading: boolean; hasFailed: boolean; load: () => unknown }>;

/** What `useLoad` has brought, or how far it is. */
export function LoadedContent({ isLoading, hasFailed, load, children }: Props) {
  if (isLoading) return <LoadingIndicator />;
  return hasFailed ? <ErrorData onRetry={load} /> : children;
}
