import type { Sent } from '@/core/shape';
import type { deletionFlow } from '@/screens/account/deletion/deletionFlow';

import { newAddressBooks } from '../../addressBooks.ts';
import { ok } from '../../answers.ts';
import { newCustomers } from '../../customers.ts';
import { BRANDS } from '../../data/brands.ts';
import { rupees } from '../../rupees.ts';
import type { Feature } from '../../site.ts';

const REASONS = [
  { text: 'I no longer need the products', value: 'NO_LONGER_NEEDED' },
  { text: "I didn't see results", value: 'NO_RESULTS' },
  { text: 'I get too many messages', value: 'TOO_MANY_MESSAGES' },
  { text: 'I am worried about my data', value: 'PRIVACY' },
  { text: 'Other', value: 'OTHER' },
];

const FAREWELL = {
  type: 'OPEN_DELETE_SUCCESS_MODAL',
  nextStep: 'successModal',
  title: 'Your account is deleted',
  subTitle: 'We are sorry to see you go. You are welcome back at any time.',
  cta: [{ identifier: 'SUCCESS_PRIMARY', text: 'Okay', variant: 'PRIMARY' }],
};

const leadsTo = (nextStep: string) => ({ actionData: { nextStep } });

/** The steps before an account is deleted. */
export const deletion: Feature = ({ api, brand, shared }) => {
  const addressBooks = shared(newAddressBooks);

  api.get('/user/delete-question', shared(newCustomers).only, (c) => {
    const { id, walletPoints } = c.get('customer');
    const icon = (name: string) => `${new URL(c.req.url).origin}/images/icons/${name}.svg`;
    const addresses = addressBooks.get(id)?.address.length ?? 0;
    const wallet = { icon: icon('wallet'), text: 'Wallet balance', subText: "It can't be paid out" };
    const addressBook = { icon: icon('pin'), text: 'Saved addresses', subText: 'For a quick checkout' };
    return ok(c, {
      currentStep: 'details',
      details: {
        heading: 'Delete your account?',
        subHeading: `Your orders, consultations and prescriptions at ${BRANDS[brand].name} will be gone for good.`,
        title: 'You will also lose',
        lists: [
          ...(walletPoints > 0 ? [{ ...wallet, value: rupees(walletPoints) }] : []),
          ...(addresses > 0 ? [{ ...addressBook, value: String(addresses) }] : []),
        ],
        cta: [
          { identifier: 'DETAILS_PRIMARY', text: 'Keep My Account', variant: 'PRIMARY' },
          {
            identifier: 'DETAILS_SECONDARY',
            text: 'Delete Anyway',
            variant: 'SECONDARY',
            link: leadsTo('cancelOptionsDetails'),
          },
        ],
      },
      cancelOptionsDetails: {
        title: 'Why are you leaving?',
        subTitle: 'Your answer helps us to do better.',
        reasons: REASONS,
        placeholderText: 'Tell us more',
        cta: [{ identifier: 'REASON_PRIMARY', text: 'Continue', variant: 'PRIMARY', link: leadsTo('confirmation') }],
      },
      confirmation: {
        title: "This can't be undone",
        subTitle: 'Type <b>DELETE</b> to confirm that you want your account deleted.',
        deleteText: 'DELETE',
        placeholderText: 'Type DELETE',
        cta: [
          {
            identifier: 'CONFIRMATION_PRIMARY',
            text: 'Delete My Account',
            variant: 'PRIMARY',
            link: { action: 'OPEN_BOTTOM_SHEET', actionData: FAREWELL },
          },
        ],
      },
    } satisfies Sent<typeof deletionFlow>);
  });
};
