import { Caption, Divider } from '~/platform/kit';

/** The band above a section of a details page. */
export const SectionHeader = ({ title }: { title?: string }) => (
  <Divider styleName="section-header">
    <Caption>{title}</Caption>
  </Divider>
);
