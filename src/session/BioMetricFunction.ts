import { biometricClient } from './biometrics';

/** The prompt by which the device recognises its owner. */
export const BioMetricFunction = {
  /** One of `CONST.BIOMETRIC`; nothing for a kind of sensor that the app has no words for. */
  checkSensor: () => biometricClient.sensor(),
  /** True when the owner was recognised, "fail" when he put the prompt away, null when it could not be shown. */
  showModal: (promptMessage: string): Promise<true | 'fail' | null> =>
    biometricClient.prompt(promptMessage).then(
      recognised => recognised || ('fail' as const),
      () => null,
    ),
};
