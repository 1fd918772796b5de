import type { ComponentProps } from 'react';
import { BackArrow } from './BackArrow';
import { ScrollingPage } from './ScrollingPage';

type Props = ComponentProps<typeof BackArrow> & ComponentProps<typeof ScrollingPage>;

/** A page under the header of `BackArrow`, which scrolls with the rest. */
export const BackArrowPage = ({ onKeyPress, ke, title, icon, color, children, ...page }: Props) => (
  <ScrollingPage {...page}>
    <BackArrow onKeyPress={onKeyPress} ke={ke} title={title} icon={icon} color={color} />
    {children}
  </ScrollingPage>
);
