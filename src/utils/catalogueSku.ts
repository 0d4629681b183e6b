/**
 * The sku of the page that shows a product. An open-box unit has none of its own; its sku ends with its code: "ABC123-R1"
 * is a unit of "ABC123".
 */
export const catalogueSku = (sku: string, resealedCode: string | null | undefined) =>
  resealedCode ? sku.replace(`-${resealedCode}`, '') : sku;
