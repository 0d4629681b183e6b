/** Address key, name, what its picture shows, branches. */
type Branch = [key: string, name: string, picture: string, branches?: Branch[]];

/**
 * A node of the grown tree. Parent and children point at each other, so a node can't be passed to
 * JSON.stringify as it is; send chosen fields instead.
 */
export interface CategoryNode {
  /**
   * Given out in the order of growth from 100 upwards, so it depends on the node's place in TREE
   * and isn't stable when branches are added or moved.
   */
  id: number;
  /**
   * The node's key in the `byKey` map, and the name by which other code asks for a category, such
   * as 'reincarcari' for the top-up cards.
   */
  key: string;
  name: string;
  picture: string;
  /**
   * Starts at 2 for a root and grows by one with each step down, so the leaves of TREE are at 4.
   */
  level: number;
  /**
   * Undefined for the roots and for the long shelf. pathTo stops climbing where it is missing.
   */
  parent?: CategoryNode;
  /**
   * In the order of the branches in TREE; an empty array, not undefined, for a leaf.
   */
  children: CategoryNode[];
}

/**
 * Three levels deep throughout: department, group, shelf. Keys have to be unique over the whole
 * tree, not just among neighbours, because they all land in one map. The order counts too: a
 * branch put in the middle raises the ids of all that come after it, while one added at the end
 * moves only the long shelf's id.
 */
const TREE: Branch[] = [
  [
    'telefoane-tablete',
    'Telefoane și tablete',
    'smartphone',
    [
      [
        'telefoane',
        'Telefoane mobile',
        'smartphone',
        [
          ['smartphone', 'Smartphone', 'smartphone'],
          ['telefoane-clasice', 'Telefoane clasice', 'featurephone'],
        ],
      ],
      [
        'tablete',
        'Tablete și e-readere',
        'tablet',
        [
          ['tablete-pc', 'Tablete', 'tablet'],
          ['ebook-reader', 'E-book readere', 'ereader'],
        ],
      ],
      [
        'gadgeturi',
        'Ceasuri inteligente',
        'smartwatch',
        [
          ['smartwatch', 'Smartwatch', 'smartwatch'],
          ['bratari-fitness', 'Brățări fitness', 'fitnessband'],
        ],
      ],
      [
        'accesorii-telefoane',
        'Accesorii telefoane',
        'phonecase',
        [
          ['huse-telefoane', 'Huse', 'phonecase'],
          ['incarcatoare', 'Încărcătoare', 'charger'],
          ['baterii-externe', 'Baterii externe', 'powerbank'],
          ['folii-protectie', 'Folii de protecție', 'screenfilm'],
          ['cabluri-date', 'Cabluri de date', 'cable'],
        ],
      ],
      [
        'cartele-reincarcari',
        'Cartele și reîncărcări',
        'simcard',
        [['reincarcari', 'Reîncărcări', 'simcard']],
      ],
    ],
  ],
  [
    'laptop-it',
    'Laptop, PC și IT',
    'laptop',
    [
      [
        'laptopuri',
        'Laptopuri',
        'laptop',
        [
          ['ultrabook', 'Ultrabook', 'laptop'],
          ['laptop-gaming', 'Laptopuri gaming', 'gaminglaptop'],
          ['laptop-birou', 'Laptopuri pentru birou', 'laptop'],
        ],
      ],
      [
        'pc-monitoare',
        'PC și monitoare',
        'monitor',
        [
          ['monitoare', 'Monitoare', 'monitor'],
          ['desktop-pc', 'Calculatoare', 'desktop'],
        ],
      ],
      [
        'periferice',
        'Periferice',
        'mouse',
        [
          ['mouse', 'Mouse', 'mouse'],
          ['tastaturi', 'Tastaturi', 'keyboard'],
        ],
      ],
      [
        'retea-stocare',
        'Rețea și stocare',
        'router',
        [
          ['routere', 'Routere wireless', 'router'],
          ['ssd-externe', 'SSD externe', 'ssd'],
        ],
      ],
      ['imprimare', 'Imprimante', 'printer', [['imprimante', 'Multifuncționale', 'printer']]],
    ],
  ],
  [
    'tv-audio-foto',
    'TV, audio și foto',
    'tv',
    [
      [
        'tv',
        'Televizoare',
        'tv',
        [
          ['televizoare-oled', 'Televizoare OLED', 'tv'],
          ['televizoare-led', 'Televizoare LED', 'tv'],
        ],
      ],
      [
        'audio',
        'Audio',
        'headphones',
        [
          ['casti', 'Căști', 'headphones'],
          ['casti-wireless', 'Căști true wireless', 'earbuds'],
          ['boxe-portabile', 'Boxe portabile', 'speaker'],
          ['soundbar', 'Soundbar', 'soundbar'],
        ],
      ],
      [
        'foto-video',
        'Foto și video',
        'camera',
        [
          ['aparate-foto', 'Aparate foto', 'camera'],
          ['drone', 'Drone', 'drone'],
        ],
      ],
    ],
  ],
  [
    'electrocasnice-mari',
    'Electrocasnice mari',
    'washingmachine',
    [
      [
        'frigorifice',
        'Frigidere și congelatoare',
        'fridge',
        [
          ['combine-frigorifice', 'Combine frigorifice', 'fridge'],
          ['side-by-side', 'Frigidere side by side', 'sidebyside'],
          ['congelatoare', 'Congelatoare', 'freezer'],
        ],
      ],
      [
        'spalare',
        'Spălare și uscare',
        'washingmachine',
        [
          ['masini-de-spalat-rufe', 'Mașini de spălat rufe', 'washingmachine'],
          ['uscatoare-de-rufe', 'Uscătoare de rufe', 'dryer'],
          ['masini-de-spalat-vase', 'Mașini de spălat vase', 'dishwasher'],
        ],
      ],
      [
        'gatit',
        'Aparate de gătit',
        'oven',
        [
          ['aragazuri', 'Aragazuri', 'stove'],
          ['cuptoare-incorporabile', 'Cuptoare încorporabile', 'oven'],
          ['plite', 'Plite', 'hob'],
          ['hote', 'Hote', 'hood'],
          ['cuptoare-microunde', 'Cuptoare cu microunde', 'microwave'],
        ],
      ],
      [
        'accesorii-electrocasnice',
        'Accesorii electrocasnice',
        'detergent',
        [
          ['solutii-intretinere', 'Soluții de întreținere', 'detergent'],
          ['suporturi-electrocasnice', 'Suporturi antivibrații', 'feet'],
        ],
      ],
    ],
  ],
  [
    'electrocasnice-mici',
    'Electrocasnice mici',
    'espresso',
    [
      [
        'curatenie',
        'Curățenie și călcat',
        'vacuum',
        [
          ['aspiratoare', 'Aspiratoare', 'vacuum'],
          ['aspiratoare-robot', 'Aspiratoare robot', 'robotvacuum'],
          ['fiare-de-calcat', 'Fiare de călcat', 'iron'],
        ],
      ],
      [
        'bucatarie',
        'Bucătărie',
        'espresso',
        [
          ['espressoare', 'Espressoare', 'espresso'],
          ['friteuze-aer-cald', 'Friteuze cu aer cald', 'airfryer'],
          ['blendere', 'Blendere', 'blender'],
          ['roboti-bucatarie', 'Roboți de bucătărie', 'mixer'],
          ['fierbatoare', 'Fierbătoare', 'kettle'],
          ['prajitoare-paine', 'Prăjitoare de pâine', 'toaster'],
        ],
      ],
      [
        'ingrijire-personala',
        'Îngrijire personală',
        'hairdryer',
        [
          ['uscatoare-par', 'Uscătoare de păr', 'hairdryer'],
          ['aparate-de-ras', 'Aparate de ras', 'shaver'],
          ['periute-electrice', 'Periuțe electrice', 'toothbrush'],
        ],
      ],
    ],
  ],
  [
    'climatizare',
    'Climatizare',
    'airconditioner',
    [
      [
        'aer-conditionat-ventilatie',
        'Aer condiționat și purificare',
        'airconditioner',
        [
          ['aer-conditionat', 'Aparate de aer condiționat', 'airconditioner'],
          ['purificatoare-aer', 'Purificatoare de aer', 'purifier'],
          ['ventilatoare', 'Ventilatoare', 'fan'],
        ],
      ],
    ],
  ],
  [
    'gaming',
    'Gaming',
    'console',
    [
      [
        'console-jocuri',
        'Console și jocuri',
        'console',
        [
          ['console', 'Console', 'console'],
          ['controllere', 'Controllere', 'gamepad'],
          ['jocuri', 'Jocuri', 'game'],
        ],
      ],
      [
        'mobilier-gaming',
        'Scaune gaming',
        'gamingchair',
        [['scaune-gaming', 'Scaune gaming', 'gamingchair']],
      ],
    ],
  ],
  [
    'casa-gradina',
    'Casă și grădină',
    'tiles',
    [
      [
        'amenajari',
        'Amenajări interioare',
        'tiles',
        [
          ['gresie-faianta', 'Gresie și faianță', 'tiles'],
          ['parchet', 'Parchet laminat', 'parquet'],
          ['becuri', 'Becuri și iluminat', 'bulb'],
        ],
      ],
      [
        'scule-mobilitate',
        'Scule și mobilitate',
        'drill',
        [
          ['masini-de-gaurit', 'Mașini de găurit', 'drill'],
          ['trotinete-electrice', 'Trotinete electrice', 'scooter'],
        ],
      ],
    ],
  ],
  [
    'bauturi-cafea',
    'Băuturi și cafea',
    'wine',
    [
      [
        'bauturi',
        'Băuturi',
        'wine',
        [
          ['vinuri', 'Vinuri', 'wine'],
          ['apa-racoritoare', 'Apă și răcoritoare', 'bottles'],
          ['cafea', 'Cafea', 'coffee'],
        ],
      ],
    ],
  ],
  [
    'servicii-carduri',
    'Servicii și vouchere',
    'service',
    [
      [
        'servicii',
        'Servicii',
        'service',
        [
          ['instalare-configurare', 'Instalare și configurare', 'service'],
          ['carduri-cadou', 'Carduri cadou', 'giftcard'],
        ],
      ],
    ],
  ],
];

/** The long shelf: a category of its own with 1,000 products, reachable by its key alone. */
export const LONG_SHELF: Branch = ['raftul-lung', 'Accesorii universale', 'phonecase'];

/**
 * Grows new nodes at each call, so two calls give equal trees that share no objects; nodes
 * shouldn't be compared by identity across them. `roots` is for walking down the departments,
 * `byKey` for direct lookup, and only the latter knows the long shelf.
 */
export function growTree(): {roots: CategoryNode[]; byKey: Map<string, CategoryNode>} {
  // Has two jobs: it finds nodes by key, and its size is the counter for the ids.
  const byKey = new Map<string, CategoryNode>();
  // Grows a branch depth first, a parent before its children. The default for `branches` lets a
  // leaf be written with three items.
  const grow = ([key, name, picture, branches = []]: Branch, parent?: CategoryNode): CategoryNode => {
    // The id is read before the node enters the map, so the first department gets 100, its first
    // group 101 and that group's first shelf 102. With a key used twice, the map wouldn't grow and
    // the next node would repeat an id.
    const node: CategoryNode = {
      id: 100 + byKey.size,
      key,
      name,
      picture,
      level: parent ? parent.level + 1 : 2,
      parent,
      children: [],
    };
    // Has to happen before the children are grown. Otherwise the first child would see the same
    // map size and get its parent's id.
    byKey.set(key, node);
    // Filled in last, because each child needs the finished node as its parent. While the children
    // grow, this node's own list is still empty.
    node.children = branches.map(branch => grow(branch, node));
    return node;
  };
  // The arrow keeps map's second argument away from `grow`, which would take the index for a
  // parent.
  const roots = TREE.map(branch => grow(branch));
  // Grown after the tree, so it takes the last id and leaves the others as they are. The returned
  // node is dropped on purpose: the map holds it, and without a parent it gets level 2 like a
  // department.
  grow(LONG_SHELF);
  return {roots, byKey};
}

/**
 * The way from the root down to the node, both included: for 'smartphone' it is
 * 'telefoane-tablete', 'telefoane', 'smartphone'. The long shelf gives just itself. ProductSearch
 * takes the names along this path as further words by which a product is found.
 */
export function pathTo(node: CategoryNode): CategoryNode[] {
  // Climbs by recursion and appends the node after its ancestors, which puts the root first. Each
  // call builds a new array, so a caller may change the result without touching the tree, though
  // the nodes in it are the shared ones.
  return node.parent ? [...pathTo(node.parent), node] : [node];
}
