/*
 * Builds sample products for the gallery from one set of ordinary values and a list of
 * differences. Each entry of looks is laid over the ordinary product, so it names just what makes
 * its state special, and the last step adds an id and the full image path.
 */
import type {ProductListItem} from '@/models/catalogue';

/**
 * The two prices are equal, so a product has no reduction unless its look changes one of them. The
 * const assertion keeps values such as 'simple' and 1 as literal types instead of widening them to
 * string and number.
 */
const ordinary = {
  price: 1599.99,
  regular_price: 1599.99,
  discount_type: 'regular',
  stock_status: 1,
  pickup_is_in_stock: 1,
  reviews_value: 187,
  reviews_count: 43,
  resealed_count: 0,
  type_id: 'simple',
  attribute_set_id: 4,
} as const;

/**
 * The priority is given per label, so one product can carry labels of different rank, such as 1
 * and 5 on the first television.
 */
const shownLabel = (title: string, priority: number) => ({title, priority, show_on_listing: 1 as const});
/**
 * Differs from the shown labels in show_on_listing, so that a card can be seen with a label that
 * is not meant for listings.
 */
const hiddenLabel = {title: 'Voucher cadou 50 lei', priority: 2, show_on_listing: 0 as const};

/**
 * The first entry sets only regular_price, so it keeps the ordinary price of 1599.99 against
 * 1999.99, a reduction of 400. The order of the entries sets the ids, counted from 1. Each entry
 * needs an image, because its path is joined to the media folder without a check.
 */
const looks: Partial<ProductListItem>[] = [
  {
    sku: 'TVL1002',
    name: 'Televizor LED Smart Auralis Crystal 200, 80 cm, HD Ready, Argintiu',
    image: 't/v/tv_argintiu_auralis_5.jpg',
    regular_price: 1999.99,
    discount_type: 'percentage',
    installments_price: 66.67,
    label_actions_serialized: [shownLabel('Livrare gratuita', 1), shownLabel('Top favorite', 5)],
  },
  {
    sku: 'ROB1001',
    name: 'Aspirator robot Aspiro Robo 50, 4000 Pa, Alb',
    image: 'r/o/robotvacuum_alb_aspiro_2.jpg',
    price: 150,
    regular_price: 199.99,
    discount_type: 'fixed',
  },
  {
    sku: 'FRT1001',
    name: 'Friteuza cu aer cald Arvena Crispy 80, 4 l, Un sertar, Negru',
    image: 'a/i/airfryer_negru_arvena_1.jpg',
    price: 90,
    regular_price: 90,
    msrp_price: 120,
  },
  {
    sku: 'TVO1001',
    name: 'Televizor OLED Lumetra Infinity 30, 122 cm, 4K UHD',
    image: 't/v/tv_negru_lumetra_2.jpg',
    price: 12499.99,
    regular_price: 15299.99,
    discount_type: 'repositioning',
    in_special_campaign: 1,
    installments_price: 187.5,
    label_actions_serialized: [shownLabel('Editie limitata de aniversare', 1)],
  },
  {
    sku: 'ESP1001',
    name: 'Espressor automat Baristo Crema 60, 15 bar, Manual, Rosu',
    image: 'e/s/espresso_rosu_baristo_3.jpg',
    stock_status: 0,
    pickup_is_in_stock: 0,
    reviews_count: 0,
    label_actions_serialized: [shownLabel('Nou', 4)],
  },
  {
    sku: 'SBS1001',
    name: 'Frigider side by side Frigora Grand 65, 500 l, Negru',
    image: 's/i/sidebyside_negru_frigora_2.jpg',
    stock_status: 0,
    stock_type: 4,
    installments_price: 187.5,
  },
  {
    sku: 'CFR1001',
    name: 'Combina frigorifica Frigora Fresh 90, 260 l, Static, Inox',
    image: 'f/r/fridge_inox_frigora_2.jpg',
    price: 900,
    regular_price: 900,
    lowest_price: 500,
    stock_status: 0,
    pickup_is_in_stock: 0,
    resealed_count: 2,
  },
  {
    sku: 'CON1001',
    name: 'Consola Pixelor One 900, 512 GB, Digital, Negru',
    image: 'c/o/console_negru_pixelor_1.jpg',
    stock_status: 3,
    preorder_release_date: '2025-11-05 00:00:00',
    in_special_campaign: 1,
  },
  {
    sku: 'GRS1001',
    name: 'Gresie portelanata Carpatica Marmo 40, 30 x 60 cm, Mat, Alb',
    image: 't/i/tiles_alb_carpatica_3.jpg',
    price: 38.9,
    regular_price: 38.9,
    variations_info: {size: 3},
    price_visibility: 'PerFactor',
    price_unit: 'lei/m2',
    installments_price: 45,
  },
  {
    sku: 'REI1001',
    name: 'Reincarcare Telio',
    image: 's/i/simcard_rosu_velmar_1.jpg',
    price: 25.3,
    regular_price: 25.3,
    type_id: 'zivuzer',
    reviews_count: 0,
    label_actions_serialized: [hiddenLabel],
  },
];

/** Products for all states of the cards. The local shop has them too, so the buttons work. */
export const listedProducts: ProductListItem[] = looks.map((look, index) => ({
  ...ordinary,
  id: index + 1,
  sku: '',
  name: '',
  ...look,
  image: `/media/catalog/product/${look.image}`,
}));
