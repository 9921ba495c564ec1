import { verifyCode } from './verifyCode';

const ASHA = { phoneNumber: '9876543210', firstName: 'Asha', lastName: 'Rao', email: 'asha@example.com' };

test.each([
  ['PDP', 'signup', ['Asha', 'Rao', 'asha@example.com']],
  ['Cart', '', ['', '', '']],
])('from %s with the action "%s" it is a sign-up', async (fromScreen, action, details) => {
  const owner = {
    verifyOtp: jest.fn(),
    verifyOtpWithDetails: jest.fn(async (...given) => given[5]()),
    handleRefetchAppConfig: jest.fn(),
    handleTriggerSignedUp: jest.fn(),
    setOpenVerifyOtpBottomSheet: jest.fn(),
  };
  await verifyCode('1234', { ...owner, fromScreen, authDetails: { ...ASHA, action } }, jest.fn());
  expect(owner.verifyOtp).not.toHaveBeenCalled();
  expect(owner.verifyOtpWithDetails.mock.calls[0]?.slice(0, 5)).toEqual([ASHA.phoneNumber, '1234', ...details]);
  expect(owner.handleTriggerSignedUp).toHaveBeenCalledTimes(1);
  expect(owner.setOpenVerifyOtpBottomSheet).toHaveBeenCalledWith(false);
});
