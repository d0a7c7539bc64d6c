import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { followRequest } from '@/foundation/utils/followRequest';

type Body = ComponentType<PDPComponentProps>;

interface Props extends PDPComponentProps {
  loadBody: () => Promise<Body>;
  placeholder?: ReactNode;
}

/** A body that few products need, whose code is fetched when one of them shows. */
export function LazyBody({ loadBody, placeholder, ...props }: Props) {
  const [loaded, setLoaded] = useState<{ Body?: Body }>();
  useEffect(() => {
    const request = loadBody().catch((error) => void logError(error));
    return followRequest(request, (Body) => setLoaded({ Body }));
  }, [loadBody]);

  if (!loaded) return placeholder;
  return loaded.Body ? <loaded.Body {...props} /> : <PageNotice message={string(keys.errors.common)} />;
}
