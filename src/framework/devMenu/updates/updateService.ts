import type { UpdateSettings } from '@/environments/types';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { CodePush } from '@/platform/vendors/codePush/CodePush';

const TIMEOUT_MS = 15_000;

export interface Lane {
  name: string;
  key: string;
}

export interface Release {
  label: string;
  upload_time: number | string;
  description?: string;
  is_disabled?: boolean;
  is_mandatory?: boolean;
  /** `original_label` and `original_deployment` are set on a release that was promoted from another lane. */
  original_label?: string;
  original_deployment?: string;
  /** The native version that the release is for. */
  target_binary_range: string;
  blob_url: string;
  package_hash: string;
  size: number;
  /** Shown in place of the release. */
  message?: string;
}

export function createUpdateService({ baseURL, name }: UpdateSettings, token: string) {
  const client = new QVNetwork({ baseURL, timeout: TIMEOUT_MS, headers: { 'X-API-Token': token } });

  async function list<Item>(path: string): Promise<Item[]> {
    const { data } = await client.get<Item[]>(`/v0.1/apps/${name}/deployments${path}`);
    if (!Array.isArray(data)) throw new Error('The update service did not answer with a list');
    return data;
  }

  return {
    fetchLanes: () => list<Lane>(''),
    /** The enabled releases for exactly that native version, the latest first. */
    fetchReleases: async (lane: Lane, nativeVersion: string) =>
      (await list<Release>(`/${encodeURIComponent(lane.name)}/releases`))
        .filter((release) => release.target_binary_range === nativeVersion && release.is_disabled === false)
        .reverse(),
  };
}

/** Installs a release and restarts the app on it. */
export async function updateTo(release: Release, lane: Lane): Promise<void> {
  if (!CodePush) return;
  const description = {
    downloadUrl: release.blob_url,
    packageHash: release.package_hash,
    label: release.label,
    deploymentKey: lane.key,
    appVersion: release.target_binary_range,
    failedInstall: false,
    isMandatory: false,
    isPending: false,
    packageSize: release.size,
  };
  const downloaded = await CodePush.downloadUpdate(description, false);
  await CodePush.installUpdate(downloaded, CodePush.codePushInstallModeImmediate, 0);
  const pending = await CodePush.getUpdateMetadata(CodePush.codePushUpdateStatePending);
  if (pending?.label === release.label) await CodePush.restartApp(false);
}
