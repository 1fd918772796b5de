import type { ComponentProps } from 'react';
import { BackArrow } from './BackArrow';
import { OlderPage } from './OlderPage';

type Props = ComponentProps<typeof BackArrow> & ComponentProps<typeof OlderPage>;

/** An older page under its header. */
export const BackArrowPage = ({ loaded, contentContainerStyle, foot, children, ...header }: Props) => (
  <OlderPage loaded={loaded} contentContainerStyle={contentContainerStyle} foot={foot}>
    <BackArrow {...header} />
    {children}
  </OlderPage>
);
