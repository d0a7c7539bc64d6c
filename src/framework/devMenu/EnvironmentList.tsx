/*
 * Shows one of two views from a single piece of state: the list of environments to pick from, or
 * the chosen one's settings with buttons to switch or go back. The switch itself is done by the
 * caller's function.
 */
import { useState } from 'react';
import { envs } from '@/framework/env/env';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { recordFailure } from '@/platform/failures/recordFailure';
import { maskSecrets } from './maskSecrets';
import { BarButton, ButtonBar, JsonText, TouchableRow } from './parts';
import { environmentsOtherThan } from './shouldShowDevMenu';

interface EnvironmentListProps {
  hiddenEnvs?: readonly string[];
  switchToSelectedEnv: (name: string) => Promise<void>;
}

/** The build's environments, and the settings of the one that is chosen. */
export function EnvironmentList({ hiddenEnvs, switchToSelectedEnv }: EnvironmentListProps) {
  // The empty string means that nothing is chosen, which is why Back resets to it.
  const [selectedEnv, updateSelectedEnv] = useState('');

  if (!selectedEnv) {
    return environmentsOtherThan(hiddenEnvs).map((name) => (
      <TouchableRow key={name} onPress={() => updateSelectedEnv(name)}>
        {name} {name === EnvSwitcher.envName ? '[active]' : ''}
      </TouchableRow>
    ));
  }

  // A switch that rejects is recorded and leaves this view up. Settings pass through `maskSecrets`
  // before they are printed.
  return (
    <>
      <ButtonBar>
        <BarButton dark onPress={() => switchToSelectedEnv(selectedEnv).catch(recordFailure)}>
          Switch to [{selectedEnv}] env
        </BarButton>
        <BarButton onPress={() => updateSelectedEnv('')}>Back</BarButton>
      </ButtonBar>
      <JsonText value={maskSecrets(envs[selectedEnv])} />
    </>
  );
}
