export { Carousel, type CarouselProps } from './Carousel';
export { HorizontalPager, type HorizontalPagerProps } from './HorizontalPager';
export { IntroPager, type IntroPagerProps } from './IntroPager';
export { PageIndicators, type PageIndicatorsProps } from './PageIndicators';
