import type { ImageProps, ImageSourcePropType, ImageURISource } from 'react-native';
import { toMediaAddress } from '~/platform/device/addresses';
import type { Style } from '../engine/kit';

/** A remote picture, one packaged with the app, or nothing. */
export type PictureSource =
  ImageSourcePropType | { uri?: string | null; headers?: Record<string, string> } | null;

/** Props of a picture as they are about to be drawn. */
export interface ResolvedPictureProps extends Omit<ImageProps, 'style' | 'source'> {
  readonly style: Style;
  readonly source?: PictureSource;
  /** Asks that the address be drawn as it is. */
  readonly skipTransform?: boolean;
}

type Transformer = (props: ResolvedPictureProps) => ResolvedPictureProps;

let transformer: Transformer | null = null;

/** Sets the one function through which all pictures' props pass before every draw; null removes it. */
export const setImagePropsTransformer = (next: Transformer | null): void => {
  transformer = next;
};

/** Whether the picture comes from an address of its own, unlike most that are packaged with the app. */
export const hasAddress = (source?: PictureSource): source is ImageURISource & { uri: string } =>
  typeof source === 'object' &&
  source !== null &&
  'uri' in source &&
  typeof source.uri === 'string' &&
  source.uri !== '';

/** Android would hold a picture from the web in its own size, however small it is shown. */
export const getResizeMethod = (source?: PictureSource) =>
  hasAddress(source) ? 'resize' : undefined;

/** Servers also write records and lists where a text is missing: Android's app would end at one. */
const isEmpty = (source?: PictureSource): boolean =>
  !source || (typeof source === 'object' && 'uri' in source && !hasAddress(source));

/** The picture at an address from which the phone loads it; nothing where there is none. */
export function toLoadable<Source extends PictureSource | undefined>(
  source: Source,
): Source | undefined {
  if (isEmpty(source)) return undefined;
  const uri = hasAddress(source) && toMediaAddress(source.uri);
  return uri && uri !== (source as ImageURISource).uri
    ? ({ ...(source as object), uri } as Source)
    : source;
}

/** The props that the primitive gets: no empty source, and whatever the transformer makes of them. */
export function preparePicture({ source, ...props }: ResolvedPictureProps): ResolvedPictureProps {
  const picture = { ...props, source: isEmpty(source) ? undefined : source };
  const { skipTransform, ...prepared } = transformer ? transformer(picture) : picture;
  return { ...prepared, source: toLoadable(prepared.source) } as ResolvedPictureProps;
}
