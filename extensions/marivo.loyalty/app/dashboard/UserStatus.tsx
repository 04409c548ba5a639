/*
 * Lays out the member's statuses from the store as a grid of pictures, each read out by its name.
 */
import { useSelector } from 'react-redux';
import { groupIntoRows, Image, View } from '~/platform/kit';
import { getUserStatus } from '../state/selectors';

interface Props {
  numOfColumns?: number;
}

const container = { width: '80%', alignSelf: 'center', marginBottom: 20 };
/**
 * Space between rows; the first row goes without it.
 */
const laterRow = { marginTop: 10 };
const icon = { width: 50, height: 50 };

/** The pictures of the member's statuses in rows. */
export function UserStatus({ numOfColumns = 3 }: Props) {
  const status = useSelector(getUserStatus);
  // Returning early also spares the container's bottom margin. Further down, each row takes its
  // key from its first status, so ids must be unique.
  if (status.length === 0) return null;
  return (
    <View style={container}>
      {groupIntoRows(status, numOfColumns).map((row, index) => (
        <View
          key={row[0].id}
          styleName="horizontal space-around v-center"
          style={index > 0 ? laterRow : undefined}
        >
          {row.map((entry) => (
            <Image
              key={entry.id}
              source={{ uri: entry.icon }}
              accessibilityLabel={entry.name}
              style={icon}
            />
          ))}
        </View>
      ))}
    </View>
  );
}
