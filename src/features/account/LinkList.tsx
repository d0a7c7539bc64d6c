import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { Link, type LinkProps } from '@/components/Link/Link';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';

export interface AccountLink extends Pick<LinkProps, 'title' | 'label' | 'showArrow' | 'titleStyles'> {
  onPress: () => unknown;
  /** The name under which the performance monitor records the press. */
  dtActionName?: string;
}

interface LinkListProps {
  /** An empty entry is one that this brand or build does not have. */
  links: (AccountLink | false | undefined)[];
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** Rows that lead somewhere. While one is opening its screen, no other press is taken. */
export function LinkList({ links, rowStyle, titleStyle }: LinkListProps) {
  const { runAlone } = useOneAtATime();

  const press = ({ dtActionName, onPress }: AccountLink) =>
    runAlone(async () => {
      if (dtActionName) reportTouch(dtActionName);
      return onPress();
    }).catch(logError);

  return links.map(
    (link) =>
      link && (
        <Link
          key={link.title}
          {...link}
          onPress={() => void press(link)}
          containerStyles={rowStyle}
          titleStyles={[titleStyle, link.titleStyles]}
        />
      ),
  );
}
