import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { type Style, Text } from '~/platform/kit';

interface Props {
  formatString?: string;
  styleName?: string;
  style?: Style;
}

/** The time, to the second: a picture of a voucher would stand still. */
export function Clock({ formatString = 'DD.MM.YYYY - HH:mm', styleName = '', style }: Props) {
  const [now, setNow] = useState(() => dayjs());
  useEffect(() => {
    const timer = setInterval(() => setNow(dayjs()), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <Text styleName={styleName} style={style}>
      {now.format(formatString)}
    </Text>
  );
}
