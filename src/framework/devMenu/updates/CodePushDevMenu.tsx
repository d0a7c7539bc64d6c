/*
 * Lets the user browse from lanes to releases to one release, and install it. Lanes are loaded on
 * mount, releases when a lane is chosen, and each answer moves a tagged view state on. The service
 * does the requests, `views` does the drawing, and this code holds the state between them.
 */
import { useEffect, useState } from 'react';
import type { Environment, UpdateSettings } from '@/environments/types';
import { device, os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';
import { getRunningUpdate } from '@/platform/vendors/codePush/getRunningUpdate';
import type { UpdateMetadata } from '@/platform/vendors/codePush/types';
import { createUpdateService, type Lane, type Release, updateTo } from './updateService';
import { LaneList, Note, ReleaseDetails, ReleaseList } from './views';

/**
 * Each view carries the data it draws, so a release can't be shown without its lane and list.
 */
type BrowserView =
  | { name: 'loading' | 'failed' | 'swimLanes' }
  | { name: 'swimLane'; lane: Lane; releases: Release[] }
  | { name: 'release'; lane: Lane; releases: Release[]; release: Release };

function LaneBrowser({ settings, token }: { settings: UpdateSettings; token: string }) {
  // Built once per mount, which keeps its identity stable and the effect below from fetching
  // again. Later changes of the props aren't picked up.
  const [service] = useState(() => createUpdateService(settings, token));
  const [view, show] = useState<BrowserView>({ name: 'loading' });
  const [lanes, setLanes] = useState<Lane[]>([]);
  const [running, setRunning] = useState<UpdateMetadata>();

  useEffect(() => {
    // Runs apart from the lane request: a failure is recorded and doesn't hold up the lanes.
    getRunningUpdate().then(setRunning, recordFailure);
    service.fetchLanes().then(
      (answer) => {
        // Kept outside `view`, so going back to the lanes needs no new request.
        setLanes(answer);
        show({ name: 'swimLanes' });
      },
      () => show({ name: 'failed' }),
    );
  }, [service]);

  const viewLane = (lane: Lane) => {
    show({ name: 'loading' });
    service.fetchReleases(lane, device.appVersion).then(
      (releases) => show({ name: 'swimLane', lane, releases }),
      () => show({ name: 'failed' }),
    );
  };

  switch (view.name) {
    case 'loading':
      return <Note>Loading...</Note>;
    case 'failed':
      return <Note>Something went wrong, please try again later</Note>;
    case 'swimLanes':
      return <LaneList lanes={lanes} ownKey={settings.deploymentKey} running={running} onChoose={viewLane} />;
    case 'swimLane':
      // Spreading the view carries the lane and its releases into the detail view, so its Back
      // restores the list without fetching.
      return (
        <ReleaseList
          {...view}
          onBack={() => show({ name: 'swimLanes' })}
          onChoose={(release) => show({ ...view, name: 'release', release })}
        />
      );
    case 'release':
      return (
        <ReleaseDetails
          {...view}
          onBack={() => show({ ...view, name: 'swimLane' })}
          onUse={() => updateTo(view.release, view.lane).catch(recordFailure)}
        />
      );
  }
}

/** Lets a tester run any update that was released for the installed native version, from any lane. */
export function CodePushDevMenu({ appConfig }: { appConfig: { env?: Pick<Environment, 'codepush'> } }) {
  const token = NativeConstants.AppCenterToken;
  // Settings are kept per platform, so a build can have them for one system and not the other.
  const settings = appConfig.env?.codepush?.[os];
  if (!token || !settings) return <Note>Native build does not include CodePush support.</Note>;
  return <LaneBrowser settings={settings} token={token} />;
}
