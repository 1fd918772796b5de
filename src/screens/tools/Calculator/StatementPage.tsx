import type { ComponentProps } from 'react';
import { BackArrowPage, type LoadedContent, LoadingModal } from '@/components/kit';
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
      <BackArrowPage
        loaded={loaded}
        ke="Back"
        title="Fit to Work Statement"
        icon="fitness-outline"
        onKeyPress={(home) => navigation.popTo(home)}
      >
        {children}
      </BackArrowPage>
      <LoadingModal isVisible={isBusy} onClose={navigation.goBack} />
    </>
  );
}
