import { Path, Svg, type SvgProps } from 'react-native-svg';

/** An identity card, drawn in the `stroke` that it is given. */
export const SvgIdentification = (props: SvgProps) => (
  <Svg aria-hidden width={20} height={20} viewBox="0 0 20 20" fill="none" strokeWidth={1.5} {...props}>
    <Path
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M3.5 3.5h13a1.8 1.8 0 0 1 1.8 1.8v9.4a1.8 1.8 0 0 1-1.8 1.8h-13a1.8 1.8 0 0 1-1.8-1.8V5.3a1.8 1.8 0 0 1 1.8-1.8ZM7 10a1.7 1.7 0 1 0 0-3.4A1.7 1.7 0 0 0 7 10ZM4.3 13.3a2.8 2.8 0 0 1 5.4 0M12.5 7.7h3M12.5 10h3M12.5 12.3h1.7"
    />
  </Svg>
);
