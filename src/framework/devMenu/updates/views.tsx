/*
 * Draws the update browser's pages: the lanes with the running release, one lane's releases, and
 * the details of a single release. The components hold no state; they get their data as props and
 * report presses through callbacks, so the caller decides which page comes next. Small local parts
 * for titles, rows and label-value pairs give the pages a common look.
 */
import type { PropsWithChildren } from 'react';
import { Button, Pressable, StyleSheet, Text, View } from 'react-native';
import { device } from '@/platform/device/device';
import type { UpdateMetadata } from '@/platform/vendors/codePush/types';
import type { Lane, Release } from './updateService';

/**
 * Takes a number of milliseconds or a date text, as `Date` accepts both, and prints it in the
 * device's locale and time zone.
 */
const uploadTime = ({ upload_time }: Release) => new Date(upload_time).toLocaleString();
/**
 * A missing flag counts as 'No'.
 */
const yesOrNo = (flag?: boolean) => (flag ? 'Yes' : 'No');

export const Note = ({ children }: PropsWithChildren) => <Text style={styles.note}>{children}</Text>;

const Title = ({ children }: PropsWithChildren) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
);

/**
 * The title itself is the way back; it has the look of `Title` but the role of a button.
 */
const BackTitle = ({ onBack, children }: PropsWithChildren<{ onBack: () => void }>) => (
  <Pressable role="button" onPress={onBack}>
    <Text style={styles.title}>{children}</Text>
  </Pressable>
);

const Row = ({ onPress, children }: PropsWithChildren<{ onPress: () => void }>) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <Text style={styles.text}>{children}</Text>
  </Pressable>
);

/**
 * No running update means that the app runs the code it was built with. For example, a lane named
 * 'Staging' with key 'k1' and an update 'v12' whose `deploymentKey` is 'k1' give 'Staging v12'. A
 * key that matches no lane gives an empty text.
 */
function renderCurrentRelease(lanes: Lane[], running?: UpdateMetadata) {
  if (!running) return 'Bundled';
  const lane = lanes.find(({ key }) => key === running.deploymentKey);
  return lane ? `${lane.name} ${running.label}` : '';
}

interface LaneListProps {
  lanes: Lane[];
  /** The key of the lane that the build is set up for. */
  ownKey: string;
  running?: UpdateMetadata;
  onChoose: (lane: Lane) => void;
}

/**
 * Bold marks the lane the build is set up for, which can differ from the lane under "Current
 * Release", as a release from any lane can be installed. Lane keys also serve as React keys and
 * must be unique.
 */
export function LaneList({ lanes, ownKey, running, onChoose }: LaneListProps) {
  return (
    <>
      <Title>Select A Lane</Title>
      {lanes.length === 0 ? <Note>No lanes setup for app</Note> : null}
      {lanes.map((lane) => (
        <Row key={lane.key} onPress={() => onChoose(lane)}>
          <Text style={lane.key === ownKey && styles.bold}>{lane.name}</Text>
        </Row>
      ))}
      <Title>Current Release</Title>
      <Text style={styles.underTitle}>{renderCurrentRelease(lanes, running)}</Text>
      <Title>Native App</Title>
      <Text style={styles.underTitle}>{device.appVersion}</Text>
    </>
  );
}

interface LaneViewProps {
  lane: Lane;
  onBack: () => void;
}

/**
 * A promoted release names its source: 'v5' promoted from 'Staging' as 'v3' reads "v5 Promoted
 * from Staging v3 On" and then the time. Labels are the React keys, so they must be unique within
 * a lane.
 */
export function ReleaseList({
  lane,
  releases,
  onBack,
  onChoose,
}: LaneViewProps & { releases: Release[]; onChoose: (release: Release) => void }) {
  return (
    <>
      <BackTitle onBack={onBack}>{lane.name}</BackTitle>
      {releases.length === 0 ? <Note>No release in this lane</Note> : null}
      {releases.map((release) => (
        <Row key={release.label} onPress={() => onChoose(release)}>
          <Text style={styles.bold}>{release.label}</Text>{' '}
          {release.original_deployment
            ? `Promoted from ${release.original_deployment} ${release.original_label} On`
            : 'Released on'}{' '}
          {uploadTime(release)}
        </Row>
      ))}
    </>
  );
}

/**
 * A missing value becomes an empty text, so the second column stays and the label keeps its half
 * of the row.
 */
const Detail = ({ label, value = '' }: { label: string; value?: string }) => (
  <View style={styles.detail}>
    <Text style={styles.column}>{label}</Text>
    <Text style={styles.column}>{value}</Text>
  </View>
);

export function ReleaseDetails({
  lane,
  release,
  onBack,
  onUse,
}: LaneViewProps & { release: Release; onUse: () => void }) {
  // A message replaces the whole page, the title and the button included.
  if (release.message) return <Note>{release.message}</Note>;
  const { original_label, original_deployment } = release;

  // The Mandatory row is information only: `updateTo` installs with `isMandatory` false whatever
  // it says. The two "Original" rows appear only when their values are set.
  return (
    <>
      <BackTitle onBack={onBack}>
        {lane.name} - {release.label}
      </BackTitle>
      <Detail label="Release Date" value={uploadTime(release)} />
      <Detail label="Description" value={release.description} />
      <Detail label="Disabled" value={yesOrNo(release.is_disabled)} />
      <Detail label="Mandatory" value={yesOrNo(release.is_mandatory)} />
      {original_label ? <Detail label="Original Label" value={original_label} /> : null}
      {original_deployment ? <Detail label="Original SwimLane" value={original_deployment} /> : null}
      <View style={styles.use}>
        <Button title="Use this release" onPress={onUse} />
      </View>
    </>
  );
}

/**
 * `underTitle` has a margin of -20 to cancel the title's lower padding of 20, which puts the text
 * right below its heading. Change the two together.
 */
const styles = StyleSheet.create({
  note: { padding: 20, textAlign: 'center', color: '#333' },
  title: { paddingVertical: 20, fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: '#333' },
  underTitle: { marginTop: -20, textAlign: 'center', color: '#333' },
  bold: { fontWeight: 'bold' },
  // Each row's lower line is the next one's upper line.
  row: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#ccc',
    marginTop: -StyleSheet.hairlineWidth,
    paddingVertical: 15,
    paddingHorizontal: 10,
  },
  pressed: { backgroundColor: '#eee' },
  text: { fontSize: 15, color: '#333' },
  detail: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#ccc' },
  column: { flex: 1, paddingVertical: 15, paddingHorizontal: 10, fontSize: 15, color: '#333' },
  use: { marginTop: 50, paddingHorizontal: 10 },
});
