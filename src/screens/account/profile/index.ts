// The account's screens: names only. The app reaches each of them lazily, by the feature's routes.
export { AddNewAddress } from '@/screens/addresses/AddNewAddress/AddNewAddress';

export { Orders as MyProfileOrders } from '../orders/Orders';
export { ContactUsPage as MyProfileContactUs } from '../support/contact/ContactUsPage';
export { FAQ as MyProfileFAQ } from '../support/faq/FAQ';
export { SavedPaymentMethods } from '../wallet/SavedPaymentMethods';
export { Wallet as MyProfileWallet } from '../wallet/Wallet';
export { WalletTransactionsScreen as MyProfileWalletTransactions } from '../wallet/WalletTransactionsScreen';
export { Address as MyProfileAddress } from './Address';
export { EditProfile } from './EditProfile';
export { MyProfileScreen as default } from './MyProfileScreen';
