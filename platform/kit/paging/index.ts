import { passThrough } from '../passThrough';

export const HorizontalPager = passThrough();
export const PageIndicators = passThrough();
export const Carousel = passThrough();
export const IntroPager = passThrough();
