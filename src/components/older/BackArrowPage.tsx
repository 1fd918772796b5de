/*
 * Puts the header and the page's content into one page, sharing out a single set of properties
 * between the two.
 */
import type { ComponentProps } from 'react';
import { BackArrow } from './BackArrow';
import { OlderPage } from './OlderPage';

/**
 * The properties named below go to the header and do not reach the page; all others go to the
 * page.
 */
type Props = ComponentProps<typeof BackArrow> & ComponentProps<typeof OlderPage>;

/** An older page under its header. */
export const BackArrowPage = ({ onKeyPress, ke, title, icon, color, children, ...page }: Props) => (
  <OlderPage {...page}>
    <BackArrow onKeyPress={onKeyPress} ke={ke} title={title} icon={icon} color={color} />
    {children}
  </OlderPage>
);
