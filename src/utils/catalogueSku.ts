/** The sku of a bought product's page. That of an open-box unit ends with the code of the piece: "ABC123-R1". */
export const catalogueSku = (sku: string, resealedCode: unknown) => (resealedCode ? sku.split('-')[0] : sku);
