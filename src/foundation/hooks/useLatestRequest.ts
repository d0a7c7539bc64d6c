import { useEffect, useState } from 'react';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';

function createLatestRequest() {
  let dropAnswer = doNothing;
  return {
    /** Like `followRequest`. The answer of the request before is dropped. */
    follow<Answer>(...request: Parameters<typeof followRequest<Answer>>): void {
      dropAnswer();
      dropAnswer = followRequest(...request);
    },
    drop: () => dropAnswer(),
  };
}

/** For requests that handlers start: only the last one's answer counts, and none after unmounting. */
export function useLatestRequest() {
  const [latestRequest] = useState(createLatestRequest);
  useEffect(() => latestRequest.drop, [latestRequest]);
  return latestRequest;
}
