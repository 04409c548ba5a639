import type { ReactNode } from 'react';
import { Divider, ImageBackground, Tile, Title } from '~/platform/kit';

interface Props {
  url?: string | null;
  title?: string | null;
  /** Variants of the picture; by default it is a square as wide as the screen. */
  styleName?: string;
  numberOfLines?: number;
  /** Below the title. */
  children?: ReactNode;
}

/** The lead picture of a details page with the title on it. */
export const HeroImage = ({
  url,
  title,
  styleName = 'large-square',
  numberOfLines = 2,
  children,
}: Props) => (
  <>
    <ImageBackground
      source={{ uri: url }}
      styleName={`${styleName} placeholder`}
      animationName="hero"
    >
      <Tile styleName="text-centric" animationName="hero">
        <Title numberOfLines={numberOfLines}>{title?.toUpperCase()}</Title>
        {children}
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </>
);
