/*
 * Chooses between indicator, error with retry, and children.
 */
import type { PropsWithChildren } from 'react';
import { ErrorData } from './kit/ErrorData';
import { LoadingIndicator } from './LoadingIndicator';

type Props = PropsWithChildren<{ isLoading: boolean; hasFailed: boolean; load: () => unknown; message?: string }>;

/** What `useLoad` has brought, or how far it is. */
export function LoadedContent({ isLoading, hasFailed, load, message, children }: Props) {
  // Loading goes before failure. The caller builds the children's elements in either case, so
  // their props must bear missing data.
  if (isLoading) return <LoadingIndicator />;
  return hasFailed ? <ErrorData onRetry={load} message={message} /> : children;
}
