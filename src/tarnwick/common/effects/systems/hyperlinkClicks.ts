import { defineSystem } from '../../../core/declare';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

export const create = () =>
  defineSystem({
    id: 'hyperlink_clicks',
    entities: [{ name: 'links', components: ['hyperlink', 'click'] }],
    system({ links }) {
      for (const { hyperlink, click } of links) {
        const { linkURL } = hyperlink.state;
        if (click.state.clicked && linkURL && isWebAddress(linkURL))
          window.open(linkURL, '_blank', 'noopener');
      }
    },
  });
