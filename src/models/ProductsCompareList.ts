/*
 * Turns raw product records into complete ones and arranges their attributes as a comparison
 * table. `ProductsCompareList` wraps each record in a `ProductCompare`, whose base class fills the
 * plain fields while it adds `info` itself. `getSections` then reads only `info`: the first
 * product decides the groups, and all products contribute labels and values. Columns follow the
 * order of `productsList`, which ties a value to its product.
 */
import type {ComparedProduct} from './catalogue';

type Field<Name extends keyof ComparedProduct> = ComparedProduct[Name] | null;

/** A product record in which every field is present; a value that says nothing (0, false, "") takes the default. */
export class Product {
  image = '';
  name = '';
  stockType: number | null = null;
  sellingPrice: number | null = null;
  basePrice: number | null = null;
  discountType = '';
  id: Field<'id'> = null;
  attribute_set_id: Field<'attribute_set_id'> = null;
  brand: string | null = null;
  brand_name = '';
  discount_type = '';
  ean_codes = '';
  eol_status: number | null = null;
  filter_resealed: Field<'filter_resealed'> = null;
  has_gift: boolean | null = null;
  in_bundle: boolean | null = null;
  is_eol: Field<'is_eol'> = null;
  on_demand: boolean | null = null;
  pickup_is_in_stock: Field<'pickup_is_in_stock'> = null;
  preorder_status: number | null = null;
  price: Field<'price'> = null;
  product_links: unknown = [];
  questions_count: number | null = null;
  regular_price: Field<'regular_price'> = null;
  resealed_count: Field<'resealed_count'> = null;
  reviews_count: Field<'reviews_count'> = null;
  reviews_value: Field<'reviews_value'> = null;
  seller_ids: Field<'seller_ids'> = null;
  seo_alt_text = '';
  seo_follow_nofollow: number | null = null;
  seo_index_noindex: number | null = null;
  short_description = '';
  sku = '';
  small_image = '';
  status: Field<'status'> = null;
  stock_status: Field<'stock_status'> = null;
  thumbnail = '';
  type_id = '';
  url_key = '';
  visibility: number | null = null;
  /**
   * The explicit `undefined` makes this an own property, so the constructor's loop finds it.
   */
  mainOffer: number | undefined = undefined;

  /**
   * The field defaults are set before this body runs, so the object's own keys are the list of
   * fields to copy. Entries of the record under other names are dropped.
   */
  constructor(record: Partial<ComparedProduct>) {
    const given = record as Record<string, unknown>;
    const fields = this as Record<string, unknown>;
    for (const name of Object.keys(fields)) {
      // A price of 0 becomes null and `has_gift: false` becomes null too, so null covers both
      // "absent" and "zero or no". An empty array counts as a value and is kept.
      fields[name] = given[name] || fields[name];
    }
  }
}

export class ProductCompare extends Product {
  readonly info: ComparedProduct['info'] | undefined;

  constructor(record: Partial<ComparedProduct>) {
    super(record);
    // `info` isn't among the keys yet when the base constructor loops, so it is copied here and
    // stays undefined if the record lacks it.
    this.info = record.info;
  }
}

/** One group of the comparison table: a row for each label, a column for each product. */
export type CompareSection = {
  name: string;
  order: number;
  labels: string[];
  attributes: Record<string, string | null>[];
};

export class ProductsCompareList {
  readonly productsList: ProductCompare[];

  constructor(records: readonly Partial<ComparedProduct>[] | null | undefined = []) {
    // The default parameter covers only undefined; a null list is caught here.
    this.productsList = (records ?? []).map(record => new ProductCompare(record));
  }

  /** The first product's groups, in its order; groups that only other products have are left out. */
  getSections(): CompareSection[] {
    return (this.productsList[0]?.info?.groups ?? []).map(({name, order}) => {
      // A product without the group gives an empty list instead of being skipped, so that column 1
      // still belongs to product 1.
      const columns = this.productsList.map(
        product => product.info?.groups?.find(group => group.name === name)?.attributes ?? [],
      );
      const labelOrders = new Map<string, number>();
      for (const attribute of columns.flat()) {
        // The first product that has a label sets its order: with A at 2 and later at 9, A stays
        // at 2.
        if (!labelOrders.has(attribute.label)) {
          labelOrders.set(attribute.label, attribute.order);
        }
      }
      // Labels with equal orders stay in the sequence in which they were first met, as the sort is
      // stable. A label that a product lacks is missing from its column, and of a label repeated
      // within one group the last value counts.
      return {
        name,
        order,
        labels: [...labelOrders].sort(([, first], [, second]) => first - second).map(([label]) => label),
        attributes: columns.map(column => Object.fromEntries(column.map(({label, value}) => [label, value]))),
      };
    });
  }
}
