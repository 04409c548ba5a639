import type { ReactNode } from 'react';
import { Divider, ImageBackground, Subtitle, Tile, Title } from '~/platform/kit';

interface Props {
  url?: string | null;
  title?: string | null;
  /** Variants of the picture; by default it is a square as wide as the screen. */
  styleName?: string;
  /** Of the title; 0 shows all of it. */
  numberOfLines?: number;
  /** Draws the title smaller. */
  hasSmallTitle?: boolean;
  /** Below the title. */
  children?: ReactNode;
}

/** The lead picture of a details page with the title on it. */
export const HeroImage = ({
  url,
  title,
  styleName = 'large-square',
  numberOfLines = 2,
  hasSmallTitle = false,
  children,
}: Props) => {
  const Headline = hasSmallTitle ? Subtitle : Title;
  return (
    <>
      <ImageBackground
        source={{ uri: url }}
        styleName={`${styleName} placeholder`}
        animationName="hero"
      >
        <Tile styleName="text-centric" animationName="hero">
          <Headline numberOfLines={numberOfLines}>{title?.toUpperCase()}</Headline>
          {children}
        </Tile>
      </ImageBackground>
      <Divider styleName="line" />
    </>
  );
};
