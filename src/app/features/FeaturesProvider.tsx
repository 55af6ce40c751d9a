import type { ReactNode } from 'react';
import { ErrorKind } from '../errors';
import { useAnswer } from '../graphql';
import { Provider } from './FeatureFlags';
import { type FeaturesData, featuresQuery } from './featuresQuery';
import { askedFeatures, type FlagSources } from './flags';

const read = ({ getFeatures }: FeaturesData): Record<string, boolean> =>
  Object.fromEntries(getFeatures.map(({ name, enabled }) => [name, enabled]));

type Props = Omit<FlagSources, 'features'> & {
  userId: string;
  idp?: string;
  idpAccountId?: string;
  yearLevel?: string;
  loadingComponent: ReactNode;
  children: ReactNode;
};

/** Asks once which features are on; nothing below shows before the answer, so no page changes its mind. */
export function FeaturesProvider({ children, loadingComponent, ...props }: Props) {
  const { userId, userRoles, classicFlags, systemFlags, idp, idpAccountId, yearLevel } = props;
  const context = { userId, roles: userRoles, idp, idpAccountId, year: yearLevel };
  const variables = { featureNames: askedFeatures, context };
  const { data: features } = useAnswer(featuresQuery, variables, {
    read,
    errorKind: ErrorKind.FeaturesQueryError,
  });
  if (!features) return loadingComponent;
  return (
    <Provider features={features} {...{ userRoles, classicFlags, systemFlags }}>
      {children}
    </Provider>
  );
}
