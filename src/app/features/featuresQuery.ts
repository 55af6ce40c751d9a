import { type DataOf, g } from '../graphql';

declare global {
  interface GraphqlInputs {
    FeatureContext: { userId?: string; roles?: string[]; idp?: string; idpAccountId?: string; year?: string };
  }
}

export const featuresQuery = g.query(
  'Features',
  { featureNames: '[String!]!', context: 'FeatureContext' },
  {
    getFeatures: g.field(
      'featureNames: $featureNames, context: $context',
      g.list(g.object('Feature', { name: g.string, enabled: g.boolean })),
    ),
  },
);
export type FeaturesData = DataOf<typeof featuresQuery>;
