import { type EngineConfig, engineCore, type ModuleGenerators } from 'kad-engine/root';

interface AppRunnerSettings {
  engineConfig: EngineConfig;
  moduleGenerators: ModuleGenerators;
}

export class AppRunner {
  constructor(private readonly settings: AppRunnerSettings) {}

  /** Never fails: the root shows when there is no engine. */
  _startEngine = async () => {
    try {
      const launch = await engineCore.initEngine(this.settings.engineConfig, this.settings.moduleGenerators);
      launch();
    } catch (error) {
      console.error('The engine could not start', error);
    }
  };
}
