/*
 * Frames the older statement with a title bar and a blocking modal. The busy flag goes to the
 * modal and the remaining props to the page, which handles the loading. The modal is the page's
 * sibling, and closing it goes back one screen.
 */
import type { ComponentProps } from 'react';
import type { LoadedContent } from '@/components/LoadedContent';
import { LoadingModal } from '@/components/LoadingModal';
import { BackArrow } from '@/components/older/BackArrow';
import { OlderPage } from '@/components/older/OlderPage';
import { useStack } from '@/context/navigation';

type Props = ComponentProps<typeof LoadedContent> & {
  /** Nothing on the page may be pressed now. */
  isBusy: boolean;
};

/** The older statement's page around what it has loaded. */
export function StatementPage({ children, isBusy, ...loaded }: Props) {
  const navigation = useStack();
  return (
    <>
      <OlderPage loaded={loaded}>
        <BackArrow
          ke="Back"
          title="Fit to Work Statement"
          icon="fitness-outline"
          onKeyPress={(home) => navigation.popTo(home)}
        />
        {children}
      </OlderPage>
      <LoadingModal isVisible={isBusy} onClose={navigation.goBack} />
    </>
  );
}
