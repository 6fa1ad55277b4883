/** A value for each country ("NL", "BE", "GB", "FR", "EU") or each language ("en", "nl", ...). */
export type Localised<Value> = Record<string, Value>;

interface ProductFacts {
  /** "subscription", "pictures", "album", "album-pages", "wall", "card", "coupon", "product", ... */
  type: string;
  active: boolean;
  /** Picture addresses. */
  imageSrc?: string[];
  /** The same pictures, half as wide: for lists. */
  thumbSrc?: string[];
  videoSrc?: string[];
  /** How many months the price pays for. */
  prepaidMonths?: number;
  metadata?: {
    /** The print format of each slot of a photo set, in print order. */
    templates?: string[];
    /** How many printed pages a photo book may have. */
    minPages?: number;
    maxPages?: number;
  };
}

/** A product as the catalogue keeps it. Prices are in minor units. */
export interface Product extends ProductFacts {
  activeCountry: Localised<boolean>;
  price: Localised<number>;
  currency: Localised<string>;
  title: Localised<string>;
  text?: Localised<string>;
  textShort?: Localised<string>;
  /** The monthly price that a prepaid one is compared with. */
  priceMonthly?: Localised<number>;
  shippingCost?: Localised<number>;
}

/** A product in the words and at the price of one language and one country. */
export interface FormattedProduct extends ProductFacts {
  /** The SKU as text. */
  key: string;
  activeCountry: boolean;
  price: number;
  currency: string;
  title: string;
  text?: string;
  textShort?: string;
  priceMonthly?: number;
  shippingCost?: number;
  amount: { currency: string; value: number };
  countryCode: string;
}

export type FormattedProducts = Record<string, FormattedProduct>;

/** What the backend says of a shop category; its id is the product type that it gathers. */
export interface CategoryEntry {
  /** A key under "shop:". */
  title: string;
  description: string;
  thumb: string;
  order?: number;
}

/** A category with the products that it gathers. */
export interface ProductCategory extends Omit<CategoryEntry, 'thumb'> {
  id: string;
  imageSrc: string;
  products: FormattedProducts;
  order: number;
}

export type CheckoutOrderStatus = 'pending' | 'fulfilled' | 'rejected';

export interface CheckoutOrderProduct {
  sku: string;
  key: string;
  name: string;
  description?: string;
  type: string;
  units: number;
  unitPrice: number;
  /** What the line costs after the discount. */
  productToCharge: number;
  total: number;
}

/** One picture order that is printed again for further addresses. */
export interface ReprintMetadata {
  printId: string;
  addresses: string[];
  sku: string;
}

export interface CheckoutOrderMetadata {
  reprint?: ReprintMetadata[];
  /** The photo book that is ordered. */
  storyId?: string;
  /** The words on a gift card. */
  message?: string;
  boxTitle?: string;
  boxSubTitle?: string;
  platform?: string;
}

/** An order of the shop; the pending one is the member's cart. Amounts are in minor units. */
export interface CheckoutOrder {
  id: number;
  status: CheckoutOrderStatus;
  /** "rejected" after a failed payment. */
  statusPayment?: string;
  userId: string;
  countryCode: string;
  currency: string;
  products: CheckoutOrderProduct[];
  totalToCharge: number;
  totalPreDiscount: number;
  totalShipping: number;
  totalDiscount: number;
  totalVoucher: number;
  totalVat: number;
  totalPrepaid: number;
  discountCode?: string;
  addressId?: string;
  metadata?: CheckoutOrderMetadata;
  userAgent: { version?: string; source: string };
  createdAt: string;
  updatedAt: string;
}

/** Units by SKU; an empty list empties the cart. */
export type CheckoutProducts = Record<string, number> | [];

/** What the app may decide about an order; everything else is the shop's. */
export interface CheckoutOrderRequest {
  userId: string;
  products: CheckoutProducts;
  countryCode: string;
  addressId?: string;
  discountCode?: string;
  userAgent: { version?: string; source: string };
  metadata?: CheckoutOrderMetadata;
}

/** A parcel on its way: one for each product of a paid order and for each sent picture order. */
export interface FulfillmentOrder {
  id: string;
  /** The shop order or picture order that it fulfils. */
  orderId: string;
  type: string;
  status: string;
  /** When it was shipped, in milliseconds. */
  fulfilledAt?: number;
  packageId: string;
  units: number;
  address?: { addressId: string };
  message?: string;
  metadata?: { printId?: string; story?: { id: string } };
  /** Where a gift card lies in the file storage. */
  link?: string;
}
