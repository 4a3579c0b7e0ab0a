// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.30;

// The contracts on the chains of this machine. After a change: npx solc@0.8.30 --optimize --bin contracts.sol, and the
// results into contracts.json.

/// A token as most are: anybody may move nothing out of any address, and a permission of the highest number never ends.
contract Token {
    string public name;
    string public symbol;
    uint8 public immutable decimals;
    uint256 public totalSupply;
    mapping(address => uint256) public balanceOf;
    mapping(address => mapping(address => uint256)) public allowance;

    event Transfer(address indexed from, address indexed to, uint256 value);
    event Approval(address indexed owner, address indexed spender, uint256 value);

    constructor(string memory _name, string memory _symbol, uint8 _decimals, uint256 supply) {
        name = _name;
        symbol = _symbol;
        decimals = _decimals;
        totalSupply = supply;
        balanceOf[msg.sender] = supply;
        emit Transfer(address(0), msg.sender, supply);
    }

    function approve(address spender, uint256 value) external returns (bool) {
        allowance[msg.sender][spender] = value;
        emit Approval(msg.sender, spender, value);
        return true;
    }

    function transfer(address to, uint256 value) external returns (bool) {
        move(msg.sender, to, value);
        return true;
    }

    function transferFrom(address from, address to, uint256 value) external returns (bool) {
        uint256 allowed = allowance[from][msg.sender];
        require(allowed >= value, "transfer amount exceeds allowance");
        if (allowed != type(uint256).max) allowance[from][msg.sender] = allowed - value;
        move(from, to, value);
        return true;
    }

    function move(address from, address to, uint256 value) private {
        require(balanceOf[from] >= value, "transfer amount exceeds balance");
        balanceOf[from] -= value;
        balanceOf[to] += value;
        emit Transfer(from, to, value);
    }
}

/// A collection of pictures, of which there can be several of a kind.
contract Collection {
    mapping(uint256 => mapping(address => uint256)) private balances;
    mapping(address => mapping(address => bool)) public isApprovedForAll;

    event TransferSingle(
        address indexed operator, address indexed from, address indexed to, uint256 id, uint256 value
    );
    event ApprovalForAll(address indexed owner, address indexed operator, bool approved);

    constructor(uint256[] memory ids, uint256[] memory amounts) {
        for (uint256 i = 0; i < ids.length; i++) {
            balances[ids[i]][msg.sender] = amounts[i];
            emit TransferSingle(msg.sender, address(0), msg.sender, ids[i], amounts[i]);
        }
    }

    function balanceOf(address owner, uint256 id) external view returns (uint256) {
        return balances[id][owner];
    }

    function setApprovalForAll(address operator, bool approved) external {
        isApprovedForAll[msg.sender][operator] = approved;
        emit ApprovalForAll(msg.sender, operator, approved);
    }

    function safeTransferFrom(address from, address to, uint256 id, uint256 value, bytes calldata) external {
        require(from == msg.sender || isApprovedForAll[from][msg.sender], "caller is not owner nor approved");
        require(balances[id][from] >= value, "insufficient balance for transfer");
        balances[id][from] -= value;
        balances[id][to] += value;
        emit TransferSingle(msg.sender, from, to, id, value);
    }
}

/// Swaps one token for another out of its own stock; the address 0 is the chain's own coin. A great amount gets less.
contract Pool {
    address private immutable owner = msg.sender;
    /// What 10^18 of the smallest units are worth.
    mapping(address => uint256) public priceOf;
    uint256 public depth;
    /// Of 10,000.
    uint256 public constant FEE = 30;

    event Swap(address indexed customer, address spent, address received, uint256 amountIn, uint256 amountOut);

    receive() external payable {}

    function setPrice(address token, uint256 price) external {
        require(msg.sender == owner, "not the owner");
        priceOf[token] = price;
    }

    function setDepth(uint256 value) external {
        require(msg.sender == owner, "not the owner");
        depth = value;
    }

    function quote(address spent, address received, uint256 amount) public view returns (uint256) {
        require(priceOf[spent] > 0 && priceOf[received] > 0 && spent != received, "no route");
        uint256 value = amount * priceOf[spent] / 1e18;
        return value * depth / (depth + value) * 1e18 / priceOf[received] * (10000 - FEE) / 10000;
    }

    function swap(address spent, address received, uint256 amount, uint256 atLeast) external payable {
        uint256 result = quote(spent, received, amount);
        require(result >= atLeast, "too little received");
        if (spent == address(0)) require(msg.value == amount, "wrong value");
        else require(Token(spent).transferFrom(msg.sender, address(this), amount));
        if (received == address(0)) {
            (bool isPaid,) = msg.sender.call{value: result}("");
            require(isPaid, "payment failed");
        } else {
            require(Token(received).transfer(msg.sender, result));
        }
        emit Swap(msg.sender, spent, received, amount, result);
    }
}
