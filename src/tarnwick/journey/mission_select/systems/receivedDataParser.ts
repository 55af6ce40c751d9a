import { defineSystem } from '../../../core/declare';

export const receivedDataParser = () =>
  defineSystem({
    id: 'jms_received_data_parser',
    entities: [],
    singleton: [
      { name: 'received', component: 'jmsReceivedData' },
      { name: 'data', component: 'jmsData' },
    ],
    system({ received, data }) {
      const { payload } = received.state;
      if (!payload) return;
      data.updateCompleteMissions(payload.completedMissions);
      data.updateIncompleteMissions(payload.incompleteMissions);
      received.state.payload = null;
    },
  });
