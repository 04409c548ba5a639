import type { ImageSourcePropType } from 'react-native';
import type { Style } from '../engine/kit';

/** A remote picture, one packaged with the app, or nothing. */
export type PictureSource =
  ImageSourcePropType | { uri?: string | null; headers?: Record<string, string> } | null;

/** Props of a picture as they are about to be drawn. */
export interface ResolvedPictureProps {
  readonly style: Style;
  readonly source?: any;
  /** Asks that the address be drawn as it is. */
  readonly skipTransform?: boolean;
  readonly [prop: string]: any;
}

type Transformer = (props: ResolvedPictureProps) => ResolvedPictureProps;

let transformer: Transformer | null = null;

/** Sets the one function through which all pictures' props pass before every draw; null removes it. */
export const setImagePropsTransformer = (next: Transformer | null): void => {
  transformer = next;
};

const isEmpty = (source: any): boolean =>
  !source || (typeof source === 'object' && 'uri' in source && !source.uri);

/** The props that the primitive gets: no empty source, and whatever the transformer makes of them. */
export function preparePicture({ source, ...props }: ResolvedPictureProps): ResolvedPictureProps {
  const picture = { ...props, source: isEmpty(source) ? undefined : source };
  const { skipTransform, ...prepared } = transformer ? transformer(picture) : picture;
  return prepared as ResolvedPictureProps;
}
