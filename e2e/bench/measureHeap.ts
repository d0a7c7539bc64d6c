import type { CDPSession } from '@playwright/test';

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  /** The fields of all nodes, one node after another. */
  nodes: number[];
}

async function takeSnapshot(devTools: CDPSession): Promise<HeapSnapshot> {
  let text = '';
  const append = ({ chunk }: { chunk: string }) => {
    text += chunk;
  };
  devTools.on('HeapProfiler.addHeapSnapshotChunk', append);
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  devTools.off('HeapProfiler.addHeapSnapshotChunk', append);
  return JSON.parse(text);
}

/**
 * Bytes in use after a collection, without the engine's compiled code: the engine goes on compiling as
 * functions get hot, which is warm-up and not a leak.
 */
export async function measureHeap(devTools: CDPSession) {
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');

  const { snapshot, nodes } = await takeSnapshot(devTools);
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size, code] = [fields.indexOf('type'), fields.indexOf('self_size'), types[0].indexOf('code')];
  let compiled = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (nodes[node + type] === code) compiled += nodes[node + size] ?? 0;
  }
  return usedSize - compiled;
}
