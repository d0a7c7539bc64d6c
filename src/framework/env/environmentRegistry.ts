/*
 * Fills a new registry from a table on each load, then gives the chosen environment together with
 * the map of those registered.
 */
import type { Environment, EnvironmentTable } from '@/environments/types';

function createEnvironmentRegistry() {
  const configs: Record<string, Environment> = {};
  let defaultName: string | undefined;

  return {
    registerEnvironmentConfig(name: string, environment: Environment) {
      configs[name] = environment;
    },
    setDefaultEnvironment(name: string | undefined) {
      defaultName = name;
    },
    getEnvironmentConfigs: (): Readonly<Record<string, Environment>> => configs,
    // Gives undefined when neither the name nor `prod` is registered; the caller then takes the
    // first entry.
    getDefaultEnvironment: () => configs[defaultName ?? 'prod'] ?? configs.prod,
  };
}

/** Registers the table's environments and picks the named one; failing that "prod", else the first. */
export function loadEnvironments(table: EnvironmentTable, envName: string | undefined) {
  const registry = createEnvironmentRegistry();
  for (const [name, environment] of Object.entries(table)) {
    // A null entry stays out of `envs`, so it can be neither chosen by name nor taken as the
    // first.
    if (environment) registry.registerEnvironmentConfig(name, environment);
  }
  registry.setDefaultEnvironment(envName);

  const envs = registry.getEnvironmentConfigs();
  const env = registry.getDefaultEnvironment() ?? Object.values(envs)[0];
  if (!env) throw new Error('Failed to load any envs, did you forget to run init?');
  return { env, envs };
}
