import {useState} from 'react';
import {useSelector} from 'react-redux';

import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {cartHasFundVoucher, hasFundVoucher, hasResealedProduct, isVirtualCart} from './cartContents';
import {addErpServices, setPhoneEmail} from './cartSettings';
import {setBillingAddressApi, setShippingAddressApi} from './checkoutPosts';
import {deleteProduct} from './deleteProduct';
import {
  createPayloadAddress,
  filteredAddressesForLocalDelivery,
  onChangeDeliveryMethod,
  updateCartDeliveryMethod,
} from './deliveryChanges';
import {setDeliveryAddress} from './deliveryChoices';
import {deliveryOffers} from './deliveryOffers';
import {addDonation} from './donation';
import {handleFavouriteToggle} from './favourites';
import {updateCartBillingMethod} from './invoiceAddress';
import {
  addNewProductService,
  addProductService,
  changeQuantityService,
  deleteService,
  handleAfmSubmit,
} from './lineServices';
import {getCart, getUserAddresses} from './openedCheckout';
import {fetchPaymentMethods, setPaymentMethods, updateCartPaymentMethod} from './paymentMethods';
import {presentCart} from './presentCart';
import {
  fetchRestoreSaveItems,
  moveToWishlistProductForToLater,
  removeProductForToLater,
  saveProductForToLater,
} from './savedItems';
import {sendOrder} from './sendOrder';

/**
 * What the cart can do, for components. The operations are plain functions that can be imported one by one as well;
 * only what a component shows of its own changes is kept here.
 */
export function useCart() {
  const {cart} = useSelector(getCartInfoState);
  const {allPaymentMethods} = useSelector(getCartSelection);
  const [successMessage, setSuccessMessage] = useState('');

  const keepingMessage =
    <Inputs extends unknown[]>(change: (...inputs: Inputs) => Promise<string | undefined>) =>
    async (...inputs: Inputs) => {
      setSuccessMessage('');
      const message = await change(...inputs);
      setSuccessMessage(message ?? '');
      return message;
    };

  return {
    ...deliveryOffers(cart, allPaymentMethods),
    isVirtualProduct: isVirtualCart(cart),
    existResealedProduct: hasResealedProduct(cart),
    successMessage,

    addProductService: keepingMessage(addProductService),
    addNewProductService: keepingMessage(addNewProductService),
    deleteService: keepingMessage(deleteService),
    changeQuantityService: keepingMessage(changeQuantityService),
    handleAfmSubmit,
    hasAFMVoucher: (lines?: Parameters<typeof hasFundVoucher>[0]) =>
      lines ? hasFundVoucher(lines) : cartHasFundVoucher(presentCart()),

    deleteProduct,
    handleFavouriteToggle,
    saveProductForToLater,
    removeProductForToLater,
    moveToWishlistProductForToLater,
    fetchRestoreSaveItems,
    addDonation,
    addErpServices,
    setPhoneEmail,

    getCart,
    getUserAddresses,
    setDeliveryAddress,
    createPayloadAddress,
    updateCartDeliveryMethod,
    updateCartBillingMethod,
    setShippingAddressApi,
    setBillingAddressApi,
    onChangeDeliveryMethod,
    filteredAddressesForLocalDelivery,

    fetchPaymentMethods,
    setPaymentMethods,
    updateCartPaymentMethod,
    _sendOrder: sendOrder,
  };
}
